using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>A place where the player gets things to keep, such as looks, wings and pilots.</summary>
/// <param name="Name">The key of its name.</param>
/// <param name="Way">The tab or the card that leads there, null while this player has none.</param>
/// <param name="Things">One that chance picks stands for all that it may be.</param>
sealed record Source(string Name, Func<Entry> Way, params IEnumerable<TypeRewardAll> Things)
{
    static readonly Func<Source>[] all = [.. Marked.Methods<GivesAttribute>().Select(static found => found.Method.CreateDelegate<Func<Source>>())];

    /// <summary>What each of them gives today.</summary>
    static readonly Dictionary<Func<Source>, (DateTime Day, Source Source, HashSet<TypeRewardAll> Kinds)> today = [];

    /// <summary>The turn of an event that runs, or else its next one; null for what is always there.</summary>
    public Round? Turn { get; init; }

    /// <summary>Leads there; null while that is closed to the player.</summary>
    public Entry OpenWay => IsOn && Way() is { IsLocked: false } way ? way : null;

    /// <summary>Its name, and when it begins or opens.</summary>
    public string Line =>
        !IsOn ? Text("txt_x_is", Text(Name), Text("txt_begins_in", (Turn.Value.Begin - ItemManager.Now).ToShortText()))
        : Way() is { IsLocked: true } way ? Text("txt_x_is", Text(Name), Text("msg_require_level", way.FromLevel))
        : Text(Name);

    bool IsOn => Turn is not { } turn || turn.Begin <= ItemManager.Now;

    public static Source OfEvent(MiniEvent kind, params IEnumerable<TypeRewardAll> things)
    {
        var now = ItemManager.Now;
        return new(MiniEvents.NameOf(kind), () => QuestWay.Card(Shelf.Events, MiniEvents.NameOf(kind)), things)
        {
            Turn = EventCalendar.Week(EventCalendar.Mini(now) == kind ? now : EventCalendar.Next(kind, now)),
        };
    }

    /// <summary>All that give a thing: those that are always there, then the events as they come.</summary>
    public static Source[] Of(TypeRewardAll kind) =>
        [.. all.Select(Read).Where(read => read.Kinds.Contains(kind)).Select(static read => read.Source)
            .OrderBy(static source => source.Turn?.Begin ?? default)];

    /// <summary>Reads them one by one, while nobody waits for it.</summary>
    public static IEnumerator<Wait> ReadAhead()
    {
        foreach (var make in all)
        {
            yield return Wait.Frame;
            Read(make);
        }
    }

    static (DateTime Day, Source Source, HashSet<TypeRewardAll> Kinds) Read(Func<Source> make)
    {
        if (today.TryGetValue(make, out var read) && read.Day == ItemManager.Now.Date)
            return read;
        var source = make();
        return today[make] = (ItemManager.Now.Date, source, [.. source.Things.SelectMany(OneOf).Where(IsKept)]);
    }

    /// <summary>What is used up comes from all sides: one or two of them would mislead.</summary>
    static bool IsKept(TypeRewardAll kind) =>
        kind is not (ITEM_POWER or ITEM_SUPER or ITEM_SHIELD or ITEM_LIFE or ITEM_MISSILE or ITEM_BOMB or ITEM_SLOW or GOLDEN_LIFE)
            && RewardText.Of(kind)?.Type is not ("{txt_type_resource}" or "{txt_type_upgrade}" or "{txt_type_material}"
                or "{txt_type_chest}" or "{txt_type_matrix}" or "{txt_type_currency}");

    /// <param name="otherwise">The key of what is said where nobody knows one.</param>
    public static string Tell(RewardFamily family, int owner, int item, string otherwise) =>
        new RewardName(family, owner, item).Kind is not NONE and var kind && Tell(kind) is { Length: > 0 } places ? places : Text(otherwise);

    /// <summary>Where a thing is to be had, for what shows it locked.</summary>
    public static string Tell(TypeRewardAll kind)
    {
        var told = Told(kind);
        return Text(() => string.Join("\n", told.Select(static place => place.Line)));
    }

    /// <summary>The first place that is always there, and the next event.</summary>
    public static Source[] Told(TypeRewardAll kind)
    {
        var places = Of(kind);
        return [.. new[] { Array.Find(places, static place => place.Turn == null), Array.Find(places, static place => place.Turn != null) }
            .Where(static place => place != null)];
    }

    static IEnumerable<TypeRewardAll> OneOf(TypeRewardAll kind) => kind switch
    {
        RANDOM_PILOT or PILOT_RANDOM_NEW => Enumerable.Range(1, SyncDataUtil.MAX_PILOT).Select(PilotManager.GetTypeRewardPilot),
        OLD_WING_RANDOM => BrisaEventManager.OldWings,
        TWIN_POWER_RANDOM => Enumerable.Range(1, SyncDataUtil.MAX_SHIP).Select(static ship => new RewardName(RewardFamily.TwinPower, 0, ship).Kind),
        SHIP_RANDOM => DragonNestAssetData.instance.grandPrizePool.Select(static prize => prize.typeIndex),
        EMOTE_1 => Enumerable.Range(0, ItemManager.FirstVipEmote).Select(ItemManager.ConvertEmoteIdToTypeRewardAll),
        EMOTE_41 => Enumerable.Range(ItemManager.FirstVipEmote, ItemManager.VipEmotes).Select(ItemManager.ConvertEmoteIdToTypeRewardAll),
        RANDOM_SKIN_DRONE => Enum.GetValues<TypeRewardAll>().Where(static look => RewardName.Of(look).Family == RewardFamily.DroneSkin),
        _ => [kind],
    };
}
