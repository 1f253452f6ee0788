namespace Torvane;

/// <summary>What a battle hands out besides gold: a crystal from a boss, one evolve stone, and pickups.</summary>
public partial class GameManager
{
    const int StoneDue = 1, FirstDifficulty = 1;

    // Where a crystal comes from, as it is reported.
    const int OfBossMode = 1, OfDuel = 2, OfEndless = 3, OfMatch = 4, OfCampaign = 5;

    public int percentDrop;               // the present crystal roll, 0 to 99
    public int stateDropStone;            // 0 no stone yet, 1 one is due, 2 done for this battle
    public int waveCheck;                 // the last wave for which a stone was rolled
    public float timeCount, timeCheck = 30;
    public int typeEvolveDrop;            // the ship whose stone drops
    public List<int> stonesTaken = [];    // the ships whose stones the player has caught
    public int[] countCheckShip = new int[ShipCount];
    public bool isDropMini;               // a drone has dropped within the last two seconds
    public float eventCoinPercent;
    public int currentLevel, currentHeroLevel, allLevelStars;

    /// <summary>All pickups that are on the field, and the last one.</summary>
    public List<SceneObject> droppingBonuses = [];
    public BonusController lastBonusDropped;

    public int crystalsDropped;           // by bosses; the player has them
    public bool droppedShipInWave;
    public int numWavesNoShip;

    /// <summary>The stars of the worn wing bring more super powers.</summary>
    public static float perDropSuperWing => Player.Instance != null ? 0.2f * ItemManager.GetSuperWingStar(Player.Instance.Wing) : 0;

    /// <summary>A boss has died.</summary>
    public void DropCrystal()
    {
        if (GameContext.Instance.isTutorial || isHellMode || levelScene == 0)
            return;
        if (CheckDropCrystal())
        {
            if (DropCrystalView.instanceExists)
                DropCrystalView.Instance.Show();
            var (type, detail, counter) = CrystalSource();
            var token = WKUtils.NewId_FromRandomLong();
            Stored.AddInt(counter, 1);
            crystalsDropped++;
            if (UpdateProfileBehaviour.ENABLED)
                UpdateProfileBehaviour.OnPlayBoss(type, detail, token);
            GoldInapp.UpdateCrystal(1, CollectCrystal.BossDrop, detail, false, token, TransactionSource.BossDrop);
        }
        percentDrop = Rand.Range(0, 100);
    }

    /// <summary>By the roll that was made before, and by how many crystals this boss has given already.</summary>
    public bool CheckDropCrystal()
    {
        if (isClanBoss)
            return false;
        var boss = NameBossView.Instance;
        return CrystalSource().Type switch
        {
            OfBossMode => percentDrop < ChanceInBossMode() && (!IsBossOfTable(levelScene) || IsBelowCap(levelScene / LevelManager.BossEvery - 1)),
            OfDuel => IsMatchDrop(WaveNow / 5),
            OfEndless => (difficultLevelBoss != FirstDifficulty || percentDrop < 30) && IsBelowCap(EndlessCap(EndlessBoss)) && LevelNow >= EndlessBoss,
            OfMatch => IsMatchDrop(boss.levelBossNow),
            _ => percentDrop < ChanceOf(difficultLevelCampaign + 1)
                && (levelScene % LevelManager.BossEvery != 0 || IsBelowCap(levelScene / LevelManager.BossEvery - 1)),
        };

        bool IsMatchDrop(int level) => percentDrop < ChanceOf(boss.typeBossNow) && IsBelowCap(level - 1) && LevelNow >= boss.typeBossNow;

        // The first boss that a player beats in this mode gives one for certain.
        static int ChanceInBossMode()
        {
            if (difficultLevelBoss != FirstDifficulty || WKEncryptedData.GetInt("FirstDropCrystalBoss") != 0)
                return CrystalChance(difficultLevelBoss);
            WKEncryptedData.SetInt("FirstDropCrystalBoss", 1);
            return 100;
        }
    }

    /// <summary>How often a boss that is fought again drops a crystal, in percent. With the crystal subscription it is half as much more.</summary>
    public static int CrystalChance(int difficulty) => ChanceOf(difficulty) * (WKEncryptedData.GetInt("Crystal_Subcription") == 1 ? 3 : 2) / 2;

    static int ChanceOf(int difficulty) => difficulty switch { 1 => 20, 2 => 30, 3 => 40, _ => 100 };

    public void SetDropEvolveByWave()
    {
        if (currentLevel >= SyncDataUtil.LEVEL_EVOLVE_OPEN && IsNewWave(WaveNow) && CheckDropEvolveStoneWave())
            stateDropStone = StoneDue;
    }

    public void SetDropEvolveHeroMode()
    {
        if (IsNewWave(LevelManager.GetWaveIndex()) && CheckDropEvolveStone())
            stateDropStone = StoneDue;
    }

    public void SetDropEvolveEndless()
    {
        if (IsNewWave(WaveNow) && LevelNow >= SyncDataUtil.LEVEL_EVOLVE_OPEN && CheckDropEvolveStoneEndless())
            stateDropStone = StoneDue;
    }

    public void SetDropEvolveByTime()
    {
        if (timeCount < timeCheck || LevelNow < SyncDataUtil.LEVEL_EVOLVE_OPEN)
            return;
        if (CheckDropEvolveStone())
            stateDropStone = StoneDue;
        timeCount = 0;
    }

    /// <summary>The chance of an evolve stone in this battle, in percent, before what each occasion makes of it.</summary>
    public float GetPercentDropEvolveStone()
    {
        var percent = Mode.StonePercent(this) * (1 + talentStoneValue / 100);
        return UIGameplay.Squad == PilotSquad.RichMan ? percent * 2 : percent;
    }

    /// <summary>Each try with the same ship is worth a tenth less.</summary>
    public bool CheckDropEvolveStone()
    {
        var tries = ++countCheckShip[ShipNow];
        return RollStone(GetPercentDropEvolveStone() * (1 - 0.1f * (tries - 1)) * (ItemManager.IsPVPRandomShip() ? 1.3f : 1));
    }

    /// <summary>Nine tries for each ship; those from the tenth on share theirs.</summary>
    public bool CheckDropEvolveStoneEndless()
    {
        const int MostTries = 9, SharedSlot = 9;
        return ++countCheckShip[Math.Min(ShipNow, SharedSlot)] <= MostTries && RollStone(GetPercentDropEvolveStone() * 0.5f);
    }

    /// <summary>The later the wave, the better; beyond the eleventh there is none.</summary>
    public bool CheckDropEvolveStoneWave()
    {
        const float Most = 4;
        var left = 11 - WaveNow;
        return RollStone(left == 0 ? Most : Math.Min(GetPercentDropEvolveStone() * 3 / left, Most));
    }

    /// <summary>The more stones the player has had today, of this kind and of all, the less likely is the next.</summary>
    public bool CheckCappingStone(int currentStone)
    {
        var ofKind = ItemManager.GetStoneLimitDropToday(currentStone);
        var ofAll = Enumerable.Range(1, 10).Sum(ItemManager.GetStoneLimitDropToday);
        var chanceOfKind = ofKind < 3 ? 100 : ofKind < 7 ? 100 - 20 * (ofKind - 2) : 10;
        var chanceOfAll = ofAll < 3 ? 100 : ofAll < 20 ? 100 - 5 * (ofAll - 2) : 10;
        float first = Rand.Range(0, 100f), second = Rand.Range(0, 100f);
        return first < chanceOfAll && second < chanceOfKind;
    }

    /// <summary>No drone drops for a while.</summary>
    public void ReCheckDropMini() => After(2, AllowDropMini);

    public void AllowDropMini() => isDropMini = false;

    /// <summary>A ship to change into; below 0 it is any that the player owns.</summary>
    public BonusController DropShipBonus(Vector2 pos, int shipIndex, int skinIndex)
    {
        if (shipIndex < 0)
        {
            var owned = BonusController.GetUnlockedShipIndexes();
            shipIndex = owned[Rand.Range(0, owned.Count)];
        }
        return DropBonus(shipIndex, pos, skinIndex);
    }

    public BonusController DropBonus(int index, Vector2 pos, int skinIndex)
    {
        var bonus = PoolUtils.Spawn<BonusController>("Bonus", pos);
        bonus?.SetType(index, false, skinIndex);
        return bonus;
    }

    static int WaveNow => LevelManager.instanceExists ? LevelManager.Instance.coutWave : 0;

    static int EndlessBoss => LevelManager.idBossEndless;

    static int ShipNow => PlayerController.Instance != null ? PlayerController.Instance.typeBull : 0;

    static int LevelNow => DecodeData.Get(GAMESTATE.LEVEL);

    /// <summary>True once for each wave.</summary>
    bool IsNewWave(int wave)
    {
        var isNew = wave != waveCheck;
        waveCheck = wave;
        return isNew;
    }

    /// <summary>What is rolled for also counts as coins while an event runs.</summary>
    bool RollStone(float percent)
    {
        if (ItemManager.isCurrentEvent)
            eventCoinPercent += percent;
        return Rand.Range(0, 100f) < percent;
    }

    internal float CampaignStonePercent()
    {
        if (levelScene >= currentLevel)
        {
            var collected = WKEncryptedData.GetInt(GAMESTATE.STONE_COLLECT_GAMEPLAY + (ShipNow + 1));
            return collected <= 3 ? 10 - 2 * collected : 4;
        }
        // Levels far behind what the player has reached at this difficulty give less.
        return difficultLevelCampaign switch
        {
            0 => 2 - Math.Min(0.1f * (currentLevel - levelScene), 2),
            1 => 2.5f - Math.Min(Behind(level => 10 * (level / 6) + (level < 100 ? 10 : 40)), 2.5f),
            2 => 3 - Math.Min(Behind(level => 10 * (level / 4) + (level < 50 ? 20 : 80)), 3),
            _ => 0,
        };

        float Behind(Func<int, int> starsFor)
        {
            var reach = 0;
            for (var level = 1; level < currentLevel; level++)
                if (allLevelStars < starsFor(level))
                {
                    reach = level - 1;
                    break;
                }
            return 0.1f * Math.Max(0, reach - levelScene);
        }
    }

    /// <summary>The key under which the crystals of this boss are counted, and how they are reported.</summary>
    (int Type, string Detail, string Counter) CrystalSource()
    {
        var boss = NameBossView.Instance;
        var (type, detail) = this switch
        {
            { bossCampaign: true } => (OfBossMode, $"{difficultLevelBoss}{levelScene}"),
            { multiPlayer: true } => (OfDuel, $"{boss.typeBossNow}{WaveNow / 5 * 4}"),
            { fourPvP: true } => (OfMatch, $"{boss.typeBossNow}{boss.levelBossNow * 4}"),
            { endless: true } => (OfEndless, $"{EndlessBoss}"),
            _ => (OfCampaign, $"{difficultLevelCampaign + 1}{levelScene}"),
        };
        return (type, detail, "CrystalDrop" + (type == OfEndless ? "1" : "") + detail);
    }

    bool IsBelowCap(int boss) =>
        boss >= 0 && boss < SyncDataUtil.maxValueCr.Length && WKEncryptedData.GetInt(CrystalSource().Counter) < SyncDataUtil.maxValueCr[boss];

    static bool IsBossOfTable(int level) => level % LevelManager.BossEvery == 0 && level / LevelManager.BossEvery <= SyncDataUtil.maxValueCr.Length;

    /// <summary>Endless runs have bosses of their own between those of the campaign.</summary>
    static int EndlessCap(int boss) => boss switch
    {
        >= 76 and <= 123 => boss / 4 - 2,
        >= 72 and <= 75 => 29,
        _ => boss / 4 - 1,
    };
}
