namespace Torvane;

/// <summary>The two blades that fly beside ship 13.</summary>
public partial class PlayerController
{
    public BladeShip13 blade13Left, blade13Right;
    public Routine corFire13;
    public bool isBladeAttack;

    /// <summary>Where the extra shot of the evolved ship 7 starts.</summary>
    public Transform evolve7_bullOri;

    public void GetBlades13()
    {
        if (MiniShipManager.instance == null)
            return;
        blade13Left = MiniShipManager.instance.blade13Left;
        blade13Right = MiniShipManager.instance.blade13Right;
    }

    /// <summary>Each evolve level, and the super power, bring one more.</summary>
    public void ActiveBlade13(bool isActive, int lvBull)
    {
        var isSuper = lvBull == SUPER_LEVEL_BULL;
        Show(blade13Left, isSuper || EvolveLevel > 0, EvolveLevel == 0);
        Show(blade13Right, isSuper || EvolveLevel > 1, EvolveLevel <= 1);
        if (isActive)
            return;
        Halt(corFire13);
        isBladeAttack = false;

        void Show(BladeShip13 blade, bool shows, bool hides)
        {
            if (blade == null)
                return;
            if (isActive && shows)
                blade.Host.SetActive(true);
            else if (!isActive && hides)
                blade.Host.SetActive(false);
        }
    }
}
