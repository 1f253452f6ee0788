namespace Torvane;

/// <summary>Two posts that slide apart, and thunder between them that comes and goes, each time after its sign. Without one of them there is none.</summary>
public class HeroTrapWall : Component
{
    const float SlideTime = 2, Warning = 1;

    public float posX = 2.8f;              // half their distance
    public float timeHide = 1.5f;          // seconds on, and off; 0 is never
    public Transform posDie1, posDie2;
    public SceneObject thunderLine, sign;

    protected override void OnBegin()
    {
        posDie1.LocalMoveXTo(-posX, SlideTime);
        posDie2.LocalMoveXTo(posX, SlideTime);
        if (timeHide != 0)
            Run(Blink());
    }

    protected override void OnFrame()
    {
        if (posDie1 != null && posDie2 != null)
            return;
        HaltAll();
        sign.SetActive(false);
        thunderLine.SetActive(false);
    }

    IEnumerator<Wait> Blink()
    {
        yield return SlideTime - Warning;
        while (true)
        {
            sign.SetActive(true);
            yield return Warning;
            sign.SetActive(false);
            thunderLine.SetActive(true);
            yield return timeHide;
            thunderLine.SetActive(false);
            yield return timeHide - Warning;
        }
    }
}
