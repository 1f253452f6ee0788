namespace Torvane;

/// <summary>What a battle hands out besides gold: a crystal from a boss, one evolve stone, and pickups.</summary>
public partial class GameManager
{
    const int StoneDue = 1;

    public int percentDrop;               // the present crystal roll, 0 to 99
    public int stateDropStone;            // 0 no stone yet, 1 one is due, 2 done for this battle
    public int waveCheck;                 // the last wave for which a stone was rolled
    public float timeCount, timeCheck = 30;
    public int typeEvolveDrop;            // the ship whose stone drops
    public List<int> stonesTaken = [];    // the ships whose stones the player has caught
    public int eventStones;               // those of the stone event that he has caught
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

    /// <summary>The crystals and stones that the player has had since they fell.</summary>
    public IEnumerable<PackItem> Caught => stonesTaken.CountBy(static ship => ship)
        .Select(static stone => new PackItem(TypeRewardAll.EVOLVE_STONE_1 + stone.Key - 1, stone.Value))
        .Prepend(new(TypeRewardAll.CRYSTAL, crystalsDropped)).Where(static thing => thing.Amount > 0);

    /// <summary>A boss has died.</summary>
    public void DropCrystal()
    {
        if (GameContext.Instance.isTutorial || Mode.CrystalOf(this) is not { } crystal)
            return;
        if (Falls(crystal))
        {
            if (DropCrystalView.instanceExists)
                DropCrystalView.Instance.Show();
            var token = WKUtils.NewId_FromRandomLong();
            Stored.AddInt(crystal.Counter, 1);
            crystalsDropped++;
            if (UpdateProfileBehaviour.ENABLED)
                UpdateProfileBehaviour.OnPlayBoss(crystal.Place, crystal.Detail, token);
            GoldInapp.UpdateCrystal(1, CollectCrystal.BossDrop, crystal.Detail, false, token, TransactionSource.BossDrop);
        }
        percentDrop = Rand.Range(0, 100);
    }

    /// <summary>By the roll that was made before, and by how many crystals this boss has given already.</summary>
    public bool CheckDropCrystal() => Mode.CrystalOf(this) is { } crystal && Falls(crystal);

    bool Falls(CrystalDrop crystal) => percentDrop < crystal.Percent && crystal.IsBelowCap;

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
    public float GetPercentDropEvolveStone() => Mode.StonePercent(this) * StoneLuck;

    /// <summary>What the talent and a squad make of any chance of a stone.</summary>
    float StoneLuck => (1 + talentStoneValue / 100) * (UIGameplay.Squad == PilotSquad.RichMan ? 2 : 1);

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
        return RollStone(StoneLuck * (left == 0 ? Most : Math.Min(Mode.StonePercent(this) * 3 / left, Most)));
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

    static int ShipNow => PlayerController.Instance != null ? PlayerController.Instance.typeBull : 0;

    static int LevelNow => DecodeData.Get(GAMESTATE.LEVEL);

    /// <summary>True once for each wave.</summary>
    bool IsNewWave(int wave)
    {
        var isNew = wave != waveCheck;
        waveCheck = wave;
        return isNew;
    }

    /// <summary>What is rolled for also counts as coins while an event runs. A late roll without a chance takes none of them away.</summary>
    bool RollStone(float percent)
    {
        if (ItemManager.isCurrentEvent)
            eventCoinPercent += Math.Max(0, percent);
        return Rand.Range(0, 100f) < percent;
    }
}
