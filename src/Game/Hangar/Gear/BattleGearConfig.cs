namespace Torvane;

/// <summary>The figures of one gear, from its first level on.</summary>
public class BattleGear
{
    /// <summary>The levels that open its two extras, and their seconds; 0 for one that is over at once, or lasts as long as something else.</summary>
    public int[] modReqLv = [10, 20];
    public float[] modFxStr = [5, 0];

    /// <summary>The weapon's damage in percent, or what a pickup of power gives the cloak, of 1000.</summary>
    public float[] levelStrength = [];

    /// <summary>Seconds of the cloak.</summary>
    public float[] levelStrength2 = [];
}

/// <summary>Tuning of the battle gear and of the barrier.</summary>
public class BattleGearConfig : WKRemoteScriptableObject<BattleGearConfig>
{
    public const int TYPES = 2, RARITIES = 6, RARITY_SUB_LEVELS = 5, MAX_LEVEL = 30;

    /// <summary>The points that a part of each rarity charges.</summary>
    public int[] rarityPoints = [1, 2, 5, 10, 20, 50];

    /// <summary>From each level: the points and the gold that charge it, and the parts that lead to the next one.</summary>
    public int[] levels = [], goldCost = [], itemCost = [];

    public Dictionary<BattleGearType, BattleGear> gears = new() { [BattleGearType.DMG] = new(), [BattleGearType.BAR] = new() };

    /// <summary>What a hit takes from the barrier: by difficulty, stage and wave.</summary>
    public Dictionary<GamePlayMode, float[][][]> waveDamage = [];
    public Dictionary<GamePlayMode, float> wavDmgMul = new() { [GamePlayMode.BossCampaign] = 1.2f, [GamePlayMode.PVP] = 0.4f };
    public bool barrStDmg = true; // every wave hits as hard as the last one
    public float barrS2K = 0.1f; // what a kill feeds the barrier, in its version for that
    public float barrDmgMult = 1;

    // The barrier: how many waves fill it, and the seconds of its super power
    public float barrWavRat = 0.5f, barrWavDivPVP = 10, barrWavDivEL = 10, barrWavDivDC = 10, barrBossDur = 20;
    public float barrSupDur = 5;
    public bool barrActSupOnFull = true;

    public int BarrActSupLv => gears[BattleGearType.BAR].modReqLv[0];

    public int BarrExpSupLv => gears[BattleGearType.BAR].modReqLv[1];

    /// <summary>A download that lacks levels keeps the figures that the game came with.</summary>
    protected internal override void Complete()
    {
        if (levels.Length >= MAX_LEVEL && goldCost.Length >= MAX_LEVEL && itemCost.Length >= MAX_LEVEL && gears.Count == TYPES
            && gears.Values.All(static gear => gear.levelStrength.Length >= MAX_LEVEL))
            return;
        var shipped = ConfigJson.Shipped<BattleGearConfig>(nameof(BattleGearConfig));
        (levels, goldCost, itemCost, gears) = (shipped.levels, shipped.goldCost, shipped.itemCost, shipped.gears);
    }
}
