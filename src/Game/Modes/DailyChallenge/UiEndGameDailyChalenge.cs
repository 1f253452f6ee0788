using static Torvane.DailyChallengeRewardType;

namespace Torvane;

/// <summary>The result of a run to a planet: how far it went, how long that took, and what each stage on the way gives.</summary>
public sealed class UiEndGameDailyChalenge : ShortResult
{
    protected override bool CanRepeat => false;

    protected override void Settle()
    {
        NewbieEventManager.ShowRandomLetter(isWin, false, null);
        var planet = ChallengePlanet.Present;
        int stage = LevelManager.dailyChStage + 1, wave = isWin ? DailyChallengeSO.instance.maxWavePerStage + 1 : LevelManager.dailyChWave + 1;
        var seconds = GameManager.Instance.dailyChWaveTimes.Sum(static time => (int)time);
        NewQuestManager.CountBattle(GamePlayMode.DailyChallenge);
        NewbieEventManager.SetStarDC(1);
        if (isWin)
        {
            OpenHarder(planet.Type, ItemManager.DificultMode + 1);
            AnalysticManager.DailyChallengeWin(ItemManager.typeChallengeNew, stage);
        }
        else
            AnalysticManager.DailyChallengeLose(ItemManager.typeChallengeNew, stage, wave);
        var (name, difficulty) = (ItemManager.Challenge.Name, ItemManager.DificultMode);
        txtHead.Text = difficulty == 0 ? Text(name) : Text(() => $"{Text(name)} · {DifficultyTile.NameOf(difficulty)}");
        txtBelow.Text = isWin ? Text(() => Text("txt_stage_x", Text("title_max")))
            : Text(() => Text("txt_stage_x", ChallengePlanet.Reached(stage, wave)) + (HasTimedOut ? " · " + Text("txt_end_time") : ""));
        txtTime.Text = seconds.ToStringMMSS();
        Portray(ItemManager.Challenge.isHunt ? planet.WithPrize(180) : planet.Portrait(180));
        isRecord = TakeRecord(ItemManager.Challenge.Record, stage, wave, seconds);
        ShowReward(isWin ? stage : stage - 1);
        if (!isWin)
            ShowMissed(stage);
    }

    /// <summary>The enemies of the last wave were not shot in time, and came for the ship.</summary>
    static bool HasTimedOut => LevelManager.instanceExists && LevelManager.Instance is var waves && waves.dailyChJumpedWave == waves.waveIndex;

    /// <summary>The hunt there can be flown at this difficulty now.</summary>
    void OpenHarder(TypeChallenge hunt, int difficulty)
    {
        if (UiCustomDailyChallegen.Open(hunt, difficulty) && ItemManager.PlayerLevel >= DailyChallengeManager.FromLevel)
            Below(new Label(Text(() => Text("txt_now_open", $"{Text(DailyChallengeManager.Tab)} · {Text(UiTypeDailyChallenge.NameOf(hunt))}, {DifficultyTile.NameOf(difficulty)}")),
                26, Ink.Gold, 450, 70, wrap: true));
    }

    /// <summary>What the player would have got for the next stage, or for the victory.</summary>
    void ShowMissed(int step)
    {
        var missed = new Row(12) { step < DailyChallengeSO.typeConfig.waveNum.Length ? new Label(Text("txt_stage_x", step + 1), 30, Ink.Ice) : new Icon("trophy", 44) };
        foreach (var gift in GiftsOf(step, 68))
            missed.Add(gift);
        Below(missed);
    }

    void Below(Element line) => frame.Add(new Well(480, 78) { line }.At(0, -449));

    /// <summary>Whoever gets further, or as far in less time, has a new record.</summary>
    internal static bool TakeRecord(int record, int stage, int wave, int seconds)
    {
        var before = (NewbieEventManager.GetBestStageDC(record), NewbieEventManager.GetBestWaveDC(record));
        var order = (stage, wave).CompareTo(before);
        if (order < 0 || order == 0 && seconds >= NewbieEventManager.GetBestTimeDC(record))
            return false;
        NewbieEventManager.SetBestStageDC(record, stage);
        NewbieEventManager.SetBestWaveDC(record, wave);
        NewbieEventManager.SetBestTimeDC(record, seconds);
        return true;
    }

    /// <summary>All up to this step of the planet's rewards, with what was caught on the way: of that only the enemies' gold is still to be paid.</summary>
    void ShowReward(int last)
    {
        var token = WKUtils.NewId_FromRandomLong();
        var total = new Dictionary<DailyChallengeRewardType, int>();
        if (ItemManager.totalRewardGold > 0)
            total[Gold] = ItemManager.totalRewardGold;
        ItemManager.totalRewardGold = 0;
        foreach (var step in DailyChallengeSO.typeConfig.RewardsAt(ItemManager.DificultMode).Take(last + 1))
            foreach (var (kind, amount) in step)
                total[kind] = total.GetValueOrDefault(kind) + amount;
        foreach (var (kind, amount) in total)
            Show(Give(kind, amount, token), amount);
        if (ItemManager.totalReward > 0)
            Show(ChallengePlanet.Present.Prize, ItemManager.totalReward);
        OfferGold(total.GetValueOrDefault(Gold));
    }

    /// <summary>Answers how it is shown: a stone is one of many kinds.</summary>
    static TypeRewardAll Give(DailyChallengeRewardType kind, int amount, string token)
    {
        const TransactionSource Source = TransactionSource.DailyChalenge;
        switch (kind)
        {
            case Gold:
                GoldInapp.UpdateGold(amount, CollectGold.DailyChalenge, PVPType.PvP1vs1);
                break;
            case Crystal:
                GoldInapp.UpdateCrystal(amount, CollectCrystal.DailyChalenge, "", false, token, Source);
                break;
            case Ticket:
                ItemManager.SetTicketMiniship(amount, false, token, Source);
                break;
            case Piece:
                ItemManager.AddPiece(amount, PieceSource.DailyChallenge, token, Source);
                break;
            case Item:
                ItemManager.AddMilitaryChest(amount, CollectChest.DailyChallenge, token, Source);
                break;
            case DailyChallengeRewardType.Stone:
                var stone = ItemManager.GetTypeStoneRandom();
                ItemManager.ClaimStoneByType(stone, amount, token, Source);
                return stone;
        }
        return Look(kind);
    }

    /// <summary>What the present run gives for a stage, from 0, or after the last one for the victory.</summary>
    internal static IEnumerable<ItemCell> GiftsOf(int stage, float size) =>
        DailyChallengeSO.typeConfig.RewardsAt(ItemManager.DificultMode).Skip(stage).Take(1).SelectMany(static gifts => gifts)
            .Select(gift => RewardLook.Cell(Look(gift.Key), gift.Value, size));

    internal static TypeRewardAll Look(DailyChallengeRewardType kind) => kind switch
    {
        Gold => TypeRewardAll.GOLD,
        Crystal => TypeRewardAll.CRYSTAL,
        Ticket => TypeRewardAll.TICKET_MINISHIP,
        Piece => TypeRewardAll.PIECE,
        Item => TypeRewardAll.MILITARY_CHEST,
        _ => TypeRewardAll.STONE_RANDOM,
    };
}
