namespace Torvane;

/// <summary>How strong a drone is: by its power, its evolution, its look, and what the player has learned.</summary>
public abstract partial class MiniShipController
{
    const int MostPower = 10;

    /// <summary>By evolve level.</summary>
    static readonly float[] evolveTimes = [0, 10, 20, 30], evolveDelays = [1, 0.85f, 0.7f, 0.7f];

    /// <summary>What each look adds to the damage at its full worth, in percent, from the first; by drone, from the first to the eleventh.</summary>
    static readonly int[][] skinDmgs =
    [
        [100, 100, 90, 90, 80, 80, 70, 70, 60, 50, 40],
        [50, 50, 45, 45, 40, 40, 35, 35, 30, 25, 20],
        [130, 130, 110, 110, 100, 100, 85, 85, 75, 65, 55],
        [40, 40, 35, 35, 30, 30, 25, 25, 20, 15, 10],
        [160, 160, 140, 140, 130, 130, 115, 115, 105, 95, 85],
        [60, 60, 55, 55, 50, 50, 45, 45, 40, 35, 30],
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

    /// <summary>What a look of this level adds, in percent. The later drones are like the eleventh.</summary>
    public static float SkinDamage(int drone, int skin, int level) => (level * 0.07f + 0.3f) * skinDmgs[skin - 1][Math.Min(drone, skinDmgs[0].Length) - 1];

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
        var isFull = BattleMode.Current.HasBestDrones || UIGameplay.instance is { isSaveSpecial: true };
        var power = BattleMode.Current.OwnDrone > 0 && Ship is { savePowerDrone: not 0 and var raised } ? raised : ItemManager.GetPowerMiniShip(typeMiniShip);
        return isFull ? MostPower : Math.Clamp(power, 0, MostPower);
    }

    float SkinBonus()
    {
        const int SkinPilots = 9;
        var skin = indexSkinActive;
        if (skin < 1 || skin > skinDmgs.Length)
            return 0;
        var bonus = SkinDamage(typeMiniShip, skin, ItemManager.GetDroneSkinPower(typeMiniShip, skin)) / 100;
        return skin is 2 or 4 ? bonus * (1 + PilotManager.pilotIndex[SkinPilots] / 100) : bonus;
    }
}
