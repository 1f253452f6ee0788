/*
 * Warns at the first marker, opens the portal and wakes up to numMax ghosts, one pause apart. From
 * then on each ghost runs itself and adds to countHide through the static instance; the one that
 * brings it up to numMax calls Hide.
 */
namespace Torvane;

/// <summary>A portal out of which ghosts circle wider and wider, and back again. It closes when the last is home.</summary>
public class TrapGhostFly : ArenaTrap
{
    const float OpenTime = 0.5f, OpenSize = 2;

    public static TrapGhostFly instance;

    public SceneObject blackHole;
    public TrapGhostItem[] listGhost = [];
    public int numMax = 3, countHide;

    public void Active(int num)
    {
        // Capped by the ghosts there are, since they compare countHide with it: 5 asked of 3 gives
        // 3.
        numMax = Math.Min(num, listGhost.Length);
        countHide = 0;
        Run(Open());
    }

    public void Hide() => blackHole.Transform.ScaleTo(0, OpenTime).Then(() => blackHole.SetActive(false));

    protected override void OnWake() => instance = this;

    IEnumerator<Wait> Open()
    {
        var pause = Rand.Range(0.5f, 1.5f);
        yield return Run(Warn(noti[0], NoticeTime));
        blackHole.SetActive(true);
        blackHole.Transform.LocalScale = Vector2.Zero;
        blackHole.Transform.ScaleTo(OpenSize, OpenTime);
        for (var i = 0; i < numMax; i++)
        {
            yield return pause;
            listGhost[i].Host.SetActive(true);
        }
    }
}
