using System.Globalization;

namespace Torvane;

/// <summary>What the clips of a ship's skin call: they move its side parts along, and tell the ship how far its evolve is.</summary>
public class WKSpaceshipAnimEvent : WKBaseAnimEvent
{
    /// <summary>Side parts follow even while they go over from one state to another.</summary>
    public bool ignoreTransition = true;

    public WKShipSkin skin;
    public List<Animator> sides = [];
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

    void Play(Animator side, string state, bool forced)
    {
        if (forced || ignoreTransition || !side.InTransition)
            side.Play(state, 0);
    }
}
