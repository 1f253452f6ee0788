using System.Globalization;
using System.Text.Json;
using Torvane.BrisaEvent.Model;

namespace Torvane;

/// <summary>
/// A board event: what it offers, what it remembers of the player, its quests, trades
/// and packs. Whatever changes is saved at once; the open screen only shows it.
/// </summary>
public abstract class BoardManager(BrisaEventType type, MiniEvent kind, string storageKey, string product, IapStatus family, TypeRewardAll currency, int price)
{
    /// <summary>The packs of the shop, numbered from here; the currency alone from 1.</summary>
    public const int FirstPack = 11;

    public readonly BrisaEventType type = type;
    public readonly MiniEvent kind = kind;
    public readonly IapStatus family = family;

    /// <summary>Begins the names of the event's products.</summary>
    public readonly string product = product;

    /// <summary>What the board is played with, and how many crystals one costs.</summary>
    public readonly TypeRewardAll currency = currency;
    public readonly int price = price;

    /// <summary>What the board is played with can be had for crystals, too.</summary>
    public bool IsForCrystals => type != BrisaEventType.DragonNest;

    /// <summary>It runs now.</summary>
    public bool eventActive;

    /// <summary>Called after each change.</summary>
    public Action changed;

    /// <summary>The counters that the board's rewards raise.</summary>
    internal Dictionary<TypeRewardAll, Counter> counters = [];

    /// <summary>A number of the saved model under the kind of reward that raises it.</summary>
    internal sealed record Counter(Func<int> Get, Action<int> Set);

    public abstract BoardAssetData Assets { get; }
    public abstract BoardDBModel Saved { get; }

    /// <summary>The gifts that the player has reached, of all.</summary>
    public virtual (int Reached, int All) Prizes => (Assets.listRwItem.Count(gift => Points >= gift.point), Assets.listRwItem.Count);

    /// <summary>What the board itself has for him to take.</summary>
    public virtual int GiftsReady => Assets.listRwItem.Count(IsReady);

    public int QuestsReady => Assets.listQuest.Count(quest => quest.IsReady(Saved.listQuest[quest.index]));

    /// <summary>There is nothing left to play for.</summary>
    public virtual bool IsThrough => false;

    public bool HasNotifySlide => GiftsReady > 0;
    public bool HasNotifyShop => Array.Exists(Videos, static video => video.IsReady);
    public bool HasNotifyExchange => Array.Exists(Trades, static trade => trade.IsReady);

    /// <summary>The way to its board.</summary>
    internal MiniEventDoor Door(Action open) => new(open)
    {
        Sign = () => Entry.Sum(GiftsReady, QuestsReady, HasNotifyExchange || HasNotifyShop ? -1 : 0),
        Prizes = () => Prizes, Rest = Rest,
    };

    internal const int AdPause = 600;

    const int GoldOfCounter = 20;

    /// <summary>After a video the next one waits. Lottery and nest share a pause.</summary>
    internal string AdKey => type switch
    {
        BrisaEventType.LuckyDraw => "CountDownMiniEvent1",
        BrisaEventType.MysticalDiamond => "CountDownMiniEvent4",
        _ => "CountDownMiniEvent3",
    };

    string Key => storageKey + GAMESTATE.versionMiniEvent.ToString(CultureInfo.InvariantCulture);

    /// <summary>What is told of a change: "Play", "Progress", "Exchange" or "Quest".</summary>
    internal TransactionSource Source(string deed) => Enum.Parse<TransactionSource>($"{(type == BrisaEventType.LuckLottery ? "Lottery" : type)}_{deed}");

    public bool IsCounted(TypeRewardAll kind) => counters.ContainsKey(kind);

    public int Owned(TypeRewardAll counter) => counters[counter].Get();

    /// <summary>Raises a counter, or spends from it.</summary>
    public void Change(TypeRewardAll counter, int value, TransactionSource source, string bindingToken)
    {
        if (Saved == null)
            ReloadData();
        var (get, set) = (counters[counter].Get, counters[counter].Set);
        set(Math.Max(0, Stored.Sum(get(), value)));
        var used = EventRest.Spend(Key + counter, -value);
        if (counter == currency)
            Saved.used += used;
        UpdateProfileBehaviour.OnZarozedAddItem(value, get(), source, bindingToken, counter);
        SaveAndShow();
    }

    public void StartEvent()
    {
        eventActive = EventCalendar.Mini(ItemManager.Now) == kind;
        ReloadData();
        if (Saved.listQuest[0].counter == 0)
            Saved.listQuest[0].counter = 1;
        if (eventActive)
            SaveAndShow();
    }

    /// <summary>Takes what was saved of this event. Rows that the event has gained since then are added.</summary>
    public void ReloadData()
    {
        var end = EventCalendar.Week(ItemManager.Now).End.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);
        if (!Load(Key) || Saved.endTime != end)
        {
            ResetData();
            Saved.endTime = end;
            ForgetOldest();
        }
        TopUp(Saved.listRwItem, Assets.listRwItem.Count, static index => new() { index = index });
        TopUp(Saved.listQuest, Assets.listQuest.Count, static index => new() { index = index });
        TopUp(Saved.listExItem, Assets.listExItem.Count, static index => new() { index = index });
        TopUp(Saved.listShopPack, Assets.listShopPack.Count, static index => new() { index = index });
        TopUpMore();
    }

    /// <summary>Who plays for years has been in many. A clock that was wrong finds the last ones as they were.</summary>
    void ForgetOldest()
    {
        const int Kept = 5;
        var past = WKEncryptedData.encData.strings.Keys
            .Where(key => key.StartsWith(storageKey, StringComparison.Ordinal) && int.TryParse(key.AsSpan(storageKey.Length), CultureInfo.InvariantCulture, out _))
            .OrderByDescending(key => int.Parse(key.AsSpan(storageKey.Length), CultureInfo.InvariantCulture)).Skip(Kept);
        foreach (var key in past.ToList())
            WKEncryptedData.DeleteKey(key);
    }

    /// <summary>What is left of it once it is over. With what everybody begins with nothing was done yet.</summary>
    internal int Rest(Present present)
    {
        ResetData();
        var first = counters.ToDictionary(static counter => counter.Key, static counter => counter.Value.Get());
        if (!Load(Key))
            return 0;
        first[currency] = Math.Max(0, first[currency] - Saved.used);
        TopUp(Saved.listRwItem, Assets.listRwItem.Count, static index => new() { index = index });
        TopUpMore();
        GiveReached(present);
        if (type == BrisaEventType.LuckyDraw && Points > 0)
            _ = TakeQuests(); // those of the whole week, for whoever took part; they pay in dice
        Save();
        return counters.Keys.Sum(kind =>
            EventRest.Unpaid(Key + kind, Math.Max(0, Owned(kind) - first[kind])) * (kind == currency ? price * EventRest.GoldOfCrystal : GoldOfCounter));
    }

    /// <summary>Begins anew.</summary>
    public abstract void ResetData();

    protected abstract bool Load(string key);

    protected virtual void TopUpMore() { }

    public void Save() => WKEncryptedData.SetString(Key, JsonSerializer.Serialize(Saved, Saved.GetType(), WKExtensionMethods.WithFields));

    public void SaveAndShow()
    {
        Save();
        changed?.Invoke();
    }

    /// <summary>Begins a day, or goes on with one that a clock which was wrong has left.</summary>
    public void ResetNewDayData()
    {
        var today = ItemManager.Now.DayOfYear;
        if (Saved.dayNow == today)
            return;
        var (left, quests, videos) = (Saved.dayNow, Saved.listQuest, Saved.adToday);
        Saved.dayNow = today;
        if (Saved.days.Remove(today, out var known))
            (Saved.listQuest, Saved.adToday) = (known.quests ?? quests, known.videos);
        else
        {
            Saved.adToday = 0;
            BeginDay();
        }
        Saved.days[left] = new() { quests = Saved.listQuest == quests ? null : quests, videos = videos };
        SaveAndShow();
    }

    /// <summary>As a rule the quests are those of a day.</summary>
    protected virtual void BeginDay() => Saved.listQuest = [.. Assets.listQuest.Select(static quest => new EventQuestDBModel { index = quest.index })];

    /// <summary>The day on which the player came to the event is told twice, and counts once.</summary>
    public void ChangeQuestData(NewDailyQuestID questType, int value)
    {
        var index = Assets.GetQuestIndexByType(questType);
        if (index < 0)
            return;
        var quest = Saved.listQuest[index];
        quest.counter += value;
        if (questType == NewDailyQuestID.LOGIN)
            quest.counter = Math.Min(quest.counter, Saved.days.Count + 1);
        SaveAndShow();
    }

    /// <summary>A turn on the board. It is an event for the day's quests, too.</summary>
    protected void CountPlay()
    {
        ChangeQuestData(NewDailyQuestID.PLAY_EVENT, 1);
        QuestTrack.Daily.AddProgress((int)NewDailyQuestID.PLAY_EVENT, 1);
    }

    /// <summary>Pays all steps that are done, in one result.</summary>
    public void ClaimQuests() => Present.Show(TakeQuests());

    List<Present> TakeQuests()
    {
        List<Present> steps = [];
        for (var index = 0; index < Saved.listQuest.Count; index++)
            while (ClaimQuest(index) is { } step)
                steps.Add(step);
        return steps;
    }

    /// <summary>What the next step of a quest has paid, or null where that is not done yet.</summary>
    public Present ClaimQuest(int index)
    {
        var (quest, saved) = (Assets.listQuest[index], Saved.listQuest[index]);
        if (!quest.IsReady(saved))
            return null;
        var pay = quest.reward[saved.claimed++];
        var token = WKUtils.NewId_FromRandomLong();
        UpdateProfileBehaviour.OnClaimQuestMiniEvent(type, type == BrisaEventType.LuckyDraw ? 100 * index + saved.claimed : index, token);
        return BrisaEventManager.Grant([new() { index = currency, value = pay }], token, Source("Quest"));
    }

    /// <summary>How many points the way to the gifts has.</summary>
    public virtual int Points => 0;

    public bool IsReady(EventRwItemModel gift) => Points >= gift.point && !Saved.listRwItem[gift.index].claimed;

    /// <summary>Takes all gifts that are reached.</summary>
    public void ClaimProgress() => Claim(GiveReached);

    protected void Claim(Action<Present> give)
    {
        var present = new Present(Source("Progress"), DetailSource.Event);
        give(present);
        SaveAndShow();
        present.Show();
    }

    /// <summary>All that is won and not taken, from the board or once it is over.</summary>
    protected virtual void GiveReached(Present present)
    {
        foreach (var gift in Assets.listRwItem.Where(IsReady))
        {
            Saved.listRwItem[gift.index].claimed = true;
            UpdateProfileBehaviour.OnClaimProgressMiniEvent(type, gift.index, present.Token, 0);
            BrisaEventManager.Give(present, gift.Gift.index, gift.Gift.value);
        }
    }

    /// <summary>The pack was granted by the shop.</summary>
    internal void CountPack(int pack)
    {
        if (pack >= FirstPack)
            Saved.listShopPack[pack - FirstPack].count++;
        SaveAndShow();
    }

    /// <param name="more">What lies on the board itself.</param>
    internal Source Offers(params IEnumerable<TypeRewardAll> more) =>
        Torvane.Source.OfEvent(kind,
            [.. Assets.listRwItem.Select(static gift => gift.rwItem.index), .. Assets.listExItem.Select(static row => row.rwItem.index), .. more]);

    /// <summary>What the event's own coins buy.</summary>
    internal EventTrade[] Trades => [.. Assets.listExItem.Select(Trade)];

    EventTrade Trade(EventExItemModel row)
    {
        var saved = Saved.listExItem[row.index];
        return new(BrisaEventManager.Shown(row.rwItem.Shown))
        {
            Source = Source("Exchange"), Costs = [(PurseOf(row.exItem.index), row.exItem.value)],
            Limit = row.limit, IsAsked = row.rwItem.isSpecial, IsOnce = false,
            Count = () => saved.count, CountOne = () => saved.count++, HasAll = () => row.rwItem.index == TypeRewardAll.PILOT_RANDOM_NEW && PilotManager.HasAll,
            Report = token => UpdateProfileBehaviour.OnExchangeTicketMiniEvent(type, row.index, (int)row.exItem.index, token),
            Draw = present =>
            {
                BrisaEventManager.Give(present, row.rwItem.index, row.rwItem.value);
                Save();
            },
        };
    }

    internal Purse PurseOf(TypeRewardAll coin) =>
        new(coin, () => Owned(coin), (amount, token) => Change(coin, -amount, Source("Exchange"), token),
            missing => ToastManager.Show(Text("msg_more_of", RewardText.Write(RewardText.Of(coin).Name), Grouped(missing))));

    /// <summary>The videos of the shop.</summary>
    internal virtual EventTrade[] Videos => [Video(AdKey, Assets.listRwItemAdPack, Assets.adLimitOneDay, () => Saved.adToday, () => Saved.adToday++)];

    internal EventTrade Video(string pause, List<RewardItemDBModel> gifts, int limit, Func<int> count, Action countOne) => new([.. gifts.Select(static item => item.Shown)])
    {
        Source = TransactionSource.VideoReward, Limit = limit, Count = count, CountOne = countOne, IsOnce = false, VideoPause = AdPause,
        Video = (type == BrisaEventType.LuckyDraw ? PlacementName.MiniEventLuckyDraw : PlacementName.FreeEventCoin, pause),
    };

    /// <summary>For crystals. The balance is looked at again here.</summary>
    public bool Buy(int count)
    {
        if (!IsForCrystals || count < 1 || GoldInapp.crystal < count * price)
            return false;
        var token = WKUtils.NewId_FromRandomLong();
        UpdateProfileBehaviour.OnExchangeTicketMiniEvent(type, count, (int)currency, token);
        GoldInapp.UpdateCrystal(-count * price, SpendCrystal.MiniEventBoss, "0", true, token, TransactionSource.Event);
        BrisaEventManager.ClaimRwItem([new() { index = currency, value = count }], token, Source("Exchange"));
        return true;
    }

    protected static void TopUp<T>(List<T> rows, int count, Func<int, T> make)
    {
        while (rows.Count < count)
            rows.Add(make(rows.Count));
    }
}

/// <typeparam name="TSaved">What it remembers of the player.</typeparam>
public abstract class BoardManager<TSaved>(BrisaEventType type, MiniEvent kind,
    string storageKey, string product, IapStatus family, TypeRewardAll currency, int price)
    : BoardManager(type, kind, storageKey, product, family, currency, price) where TSaved : BoardDBModel
{
    public TSaved dbModel;

    public override BoardDBModel Saved => dbModel;

    protected override bool Load(string key) => (dbModel = Stored.Read<TSaved>(key)) != null;
}
