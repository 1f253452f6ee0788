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

    /// <param name="state_side">"State" for all side parts, "State|1" for one of them.</param>
    public void PlaySideAnim(string state_side) => _PlaySideAnim(state_side, false);

    public void ForcePlaySideAnim(string state_side) => _PlaySideAnim(state_side, true);

    public void _PlaySideAnim(string state_side, bool forced)
    {
        var parts = state_side.Split('|');
        if (parts.Length == 1)
        {
            foreach (var side in sides)
                Play(side, parts[0], forced);
            return;
        }
        if (int.TryParse(parts[1], CultureInfo.InvariantCulture, out var index) && index >= 0 && index < sides.Count)
            Play(sides[index], parts[0], forced);
    }

    public void PlayEvolveAnim(string state) => evolveAnim?.Play(state, 0);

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
