namespace Torvane;

/// <summary>What the clips of a ship's skin call: they tell the ship how far its evolve is.</summary>
public class WKSpaceshipAnimEvent : WKBaseAnimEvent
{
    public WKShipSkin skin;
    public Animator evolveAnim;
    public int evolveAnimIndex;
    public bool isUI;

    public void Evolve_OnFinishAnim_Intro()
    {
        Player.Instance?.Evolve_OnFinishAnim_Intro();
        if (isUI)
            skin.ActivateLasers(true);
    }

    public void Evolve_OnFinishAnim_Outro()
    {
        Player.Instance?.Evolve_OnFinishAnim_Outro();
        if (isUI)
            skin.ActivateLasers(false);
    }

    public void Evolve_OnStartAnim_Outro() => Player.Instance?.Evolve_OnStartAnim_Outro();
}
