namespace Torvane;

/// <summary>How strong a drone is: by its power, its evolution, its look, and what the player has learned.</summary>
public abstract partial class MiniShipController
{
    const int MostPower = 10;

    /// <summary>By evolve level.</summary>
    static readonly float[] evolveTimes = [0, 10, 20, 30], evolveDelays = [1, 0.85f, 0.7f, 0.7f];

    /// <summary>What each look adds to the damage at its full worth, from the first; by drone, from the first.</summary>
    static readonly float[][] skinDmgs =
    [
        [1, 1, 0.9f, 0.9f, 0.8f, 0.8f, 0.7f, 0.7f, 0.6f, 0.5f],
        [0.5f, 0.5f, 0.45f, 0.45f, 0.4f, 0.4f, 0.35f, 0.35f, 0.3f, 0.25f],
        [1.3f, 1.3f, 1.1f, 1.1f, 1, 1, 0.85f, 0.85f, 0.75f, 0.65f],
        [0.4f, 0.4f, 0.35f, 0.35f, 0.3f, 0.3f, 0.25f, 0.25f, 0.2f, 0.15f],
        [1.6f, 1.6f, 1.4f, 1.4f, 1.3f, 1.3f, 1.15f, 1.15f, 1.05f, 0.95f],
        [0.6f, 0.6f, 0.55f, 0.55f, 0.5f, 0.5f, 0.45f, 0.45f, 0.4f, 0.35f],
    ];

    public int levelPower;                        // 0 to 10
    public int evolveLevel;                       // 0 to 3
    public float damage, speedFire, shootDelay;

    protected float skinDmg;

    /// <summary>Its damage at each power.</summary>
    protected abstract float[] Damages { get; }

    /// <summary>From 1 to 5, a step for every second power: how many shots it has.</summary>
    protected int State => Math.Clamp((levelPower + 1) / 2, 1, 5);

    /// <summary>Evolved to the end and at its full power, it has more.</summary>
    protected bool IsSupreme => State == 5 && evolveLevel == 3;

    public static float GetDroneEvolveBonusTime(int evolveLevel) => evolveTimes.ElementAtOrDefault(evolveLevel);

    public static float GetDroneEvolveBonusCooldownAttack(int evolveLevel) => evolveLevel is > 0 and < 4 ? evolveDelays[evolveLevel] : 1;

    /// <summary>Called again whenever its power changes.</summary>
    public void CheckState()
    {
        const int DamagePilots = 1;
        skinDmg = SkinBonus() + (PilotManager.pilotIndex[DamagePilots] + TechManager.GetTechStat(TechID.DRONE_DAMAGE)) * 0.01f;
        damage = Damages[levelPower] * (1 + skinDmg) * (1 + (Battle != null ? Battle.talentDroneDamageValue : 0) / 100);
        Tune(levelPower);
        shootDelay *= GetDroneEvolveBonusCooldownAttack(evolveLevel);
    }

    /// <summary>Its pace and the speed of its shots. A loop of its own starts here, in place of the last one.</summary>
    protected abstract void Tune(int power);

    int FindPower()
    {
        var isFull = IsTrial || ItemManager.isPvpFullSkill || Battle != null && Battle.survival && !Battle.isMasterLeague;
        var power = ItemManager.isSpecialDrone && Ship != null && Ship.savePowerDrone != 0 ? Ship.savePowerDrone : ItemManager.GetPowerMiniShip(typeMiniShip);
        return isFull ? MostPower : Math.Clamp(power, 0, MostPower);
    }

    float SkinBonus()
    {
        const int SkinPilots = 9;
        var skin = indexSkinActive;
        if (skin < 1 || skin > skinDmgs.Length)
            return 0;
        var bonus = (ItemManager.GetDroneSkinPower(typeMiniShip, skin) * 0.07f + 0.3f) * skinDmgs[skin - 1][typeMiniShip - 1];
        return skin is 2 or 4 ? bonus * (1 + PilotManager.pilotIndex[SkinPilots] / 100) : bonus;
    }
}
