namespace Torvane;

/// <summary>
/// Drones 11 to 15: each is made of two others and brings along a skill of the roguelite mode, which works around the ship. When its time is over,
/// one of the two follows.
/// </summary>
public sealed class SkillDrone(TimedSkill skill, int level, float coolDown, float lastUse, float[] damages) : MiniShipController
{
    const float UntilFirst = 3;

    /// <summary>The two that each comes from, from the eleventh drone on.</summary>
    static readonly (int First, int Second)[] parents = [(1, 10), (6, 8), (3, 5), (2, 9), (4, 7)];

    protected override float[] Damages => damages;

    MinishipSkillSO Figures => (MinishipSkillSO)skill.Data;

    public static (int First, int Second) ParentsOf(int drone) => parents[drone - ItemManager.TOTAL_MINISHIPS - 1];

    /// <summary>The skill has a clock of its own.</summary>
    protected override void Tune(int power)
    {
        shootDelay = float.PositiveInfinity;
        Figures.Set(damage, coolDown);
        skill.IsCoolDownChange = true;
    }

    /// <summary>It leaves when a use is over, not amid one.</summary>
    protected override float Rounded(float life) => (int)(life / coolDown) * coolDown + lastUse + UntilFirst;

    protected override void OnEnabled()
    {
        // It does not move with the drone.
        skill.Transform.SetParent(Transform.Parent);
        skill.Initialize(Player.Instance?.Transform ?? Transform);
        skill.SkillLevel = level;
        base.OnEnabled();
        foreach (var picture in skill.Host.AllInChildren<SpriteRenderer>(inactive: true))
            if (picture.Picture?.Path.StartsWith("ships/", StringComparison.Ordinal) == true)
                picture.Picture = Atlas.Load(picture.Picture.Path, PaletteOf(indexSkinActive));
        Run(Fire());
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        skill.Stop();
    }

    protected override IEnumerator<Wait> Fire()
    {
        yield return UntilFirst;
        skill.SkillActivation();
    }

    protected override void Expire()
    {
        base.Expire();
        var (first, second) = ParentsOf(typeMiniShip);
        if (Player.Instance is { isDie: false })
            BonusMiniController.ShowDrone((Rand.Range(0, 2) == 0 ? first : second) - 1);
    }
}
