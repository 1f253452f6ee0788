namespace Torvane;

/// <summary>Ship 12 flies as a ship or as a robot. In the hangar it changes from time to time.</summary>
public sealed class Ship12Controller : Component
{
    const float Shown = 5;

    /// <summary>The one that is shown last.</summary>
    public static Ship12Controller instance;

    public Animator animShip;
    public Routine corAnim;

    protected override void OnEnabled()
    {
        instance = this;
        if (IconPickUpgrade.instance != null)
            ShowAnimUI();
        else if (Player.Instance is { safeSpaceShip12: { Active: true } })
            TransformRobot();
    }

    public void TransformRobot() => animShip.Set("isRobot", true);

    public void TransformShip()
    {
        animShip.Set("isRobot", false);
        SoundManager.Instance.PlaySoundFx("ChangeShip", 1, 0.25f);
    }

    public void ShowAnimUI()
    {
        Halt(corAnim);
        corAnim = Run(Preview());
    }

    // What its clips tell.

    public void PlayTransformStart() => SoundManager.Instance.PlaySoundFx("ShieldStart1");

    public void Clank() => SoundManager.Instance.PlaySoundFx("Clank");

    IEnumerator<Wait> Preview()
    {
        while (true)
        {
            yield return Shown;
            TransformRobot();
            yield return Shown;
            TransformShip();
        }
    }
}
