namespace Torvane;

/// <summary>
/// What an event trades: so many times, once the player has collected enough for it, and never what he owns by now. The screen only shows it. A press looks at
/// all of that again, and then paying, counting and giving are one step.
/// </summary>
sealed class EventTrade(params PackItem[] gives)
{
    public PackItem[] Gives => gives;

    /// <summary>What is unlocked has no amount.</summary>
    public PackItem Shown => gives[0] with { Amount = RewardName.Of(gives[0].Kind).Family == RewardFamily.Other ? gives[0].Amount : 0 };

    /// <summary>What it gives, in words.</summary>
    public string Name
    {
        get
        {
            if (NameKeys != null)
                return string.Join(" / ", NameKeys.Select(static key => Text(key)));
            var (kind, amount, drawn) = Shown;
            if (drawn is { } rank)
                return $"{(amount > 1 ? ItemRewardAll.ValueText(kind, amount) + " " : "")}{Text("txt_random_piece")} ({Text(MatrixPieces.NameOf(rank))})";
            var name = RewardText.Of(kind) is { } text ? RewardText.Write(text.Name) : kind == TypeRewardAll.GOLD ? Text("msg_gold") : "";
            return amount > 0 ? $"{Amounts ?? ItemRewardAll.ValueText(kind, amount)} {name}" : Pieces > 1 ? $"{name}\n{Text("txt_one_of_pieces", Pieces)}" : name;
        }
    }

    public int Limit { get; init; } = 1;

    /// <summary>How many of them the player has had, and the way to count another.</summary>
    public Func<int> Count { get; init; }
    public Action CountOne { get; init; }

    /// <summary>It opens once so many are collected.</summary>
    public int Need { get; init; }
    public Func<int> Collected { get; init; } = static () => 0;

    public (Purse Purse, int Price)[] Costs { get; init; } = [];

    /// <summary>A price that rises.</summary>
    public Func<(Purse Purse, int Price)[]> RisingCosts { get; init; }

    /// <summary>Costs a video instead, after which it waits; the key is that of its pause.</summary>
    public (PlacementName Place, string Pause)? Video { get; init; }

    /// <summary>The seconds from one such video to the next.</summary>
    public int VideoPause { get; init; } = 300;

    /// <summary>Says between what chance decides, in place of the amount.</summary>
    public string Amounts { get; init; }

    /// <summary>So many make what is shown, and the trade gives one.</summary>
    public int Pieces { get; init; }

    /// <summary>Where it is not called as what is shown: the key of its name, or those of all that chance may bring.</summary>
    public string[] NameKeys { get; init; }

    /// <summary>Gives something in place of what is shown.</summary>
    public Action<Present> Draw { get; init; }

    /// <summary>Whoever owns it gets no other one.</summary>
    public bool IsOnce { get; init; } = true;

    /// <summary>It would bring a pilot, and the player lacks none.</summary>
    public Func<bool> HasAll { get; init; } = static () => false;

    /// <summary>Tells the service, with the token of the trade.</summary>
    public Action<string> Report { get; init; }

    public TransactionSource Source { get; init; } = TransactionSource.MiniEvent;

    /// <summary>The player is asked before he pays.</summary>
    public bool IsAsked { get; init; } = true;

    /// <summary>The skin that it augments, or the ship or drone that wears it, where the player lacks that: then it is of no use yet.</summary>
    public string Missing => UIAugment.SkinOf(gives[0].Kind) is var (ship, skin)
        ? Inventory.GetUnlockShipSkin(ship, skin) ? null : ShipName(ship, skin)
        : RewardName.Of(gives[0].Kind) switch
        {
            { Family: RewardFamily.ShipSkin } look when !ItemManager.OwnsShip(look.Owner) => ShipName(look.Owner),
            { Family: RewardFamily.DroneSkin } look when ItemManager.GetMiniShip(look.Owner) != 1 => UIMiniShip.DroneName(look.Owner),
            _ => null,
        };

    public bool IsLocked => Collected() < Need || Missing != null;

    public bool IsOwned => HasAll() || (IsOnce && PackTable.IsOwned(gives[0]));

    public bool IsSold => IsOwned || Count() >= Limit;

    public TimeSpan Wait => Video is { } video ? ItemManager.PauseLeft(video.Pause, VideoPause) : TimeSpan.Zero;

    public (Purse Purse, int Price)[] Price => RisingCosts?.Invoke() ?? Costs;

    /// <summary>All that it costs. What the player lacks is red.</summary>
    public Row PriceTags(float size)
    {
        var row = new Row(size / 2);
        foreach (var (purse, price) in Price.Where(static cost => cost.Price > 0))
            row.Add(new PriceTag(purse.Icon, price, size, purse.Owned() < price ? Ink.Danger : null));
        return row;
    }

    /// <summary>The player can have it now.</summary>
    public bool IsReady => !IsLocked && !IsSold && Wait == TimeSpan.Zero && Array.TrueForAll(Price, static cost => cost.Purse.Owned() >= cost.Price);

    public void Click(Action whenDone)
    {
        if (IsSold)
            ToastManager.Show(Text(Video != null ? "msg_out_of_chance" : HasAll() ? "msg_all_pilots" : IsOwned ? "msg_have_got_this" : "msg_already_traded"));
        else if (Missing is { } thing)
            ToastManager.Show(Text("txt_require_unlock", thing));
        else if (IsLocked && MiniEvents.Current is { } week)
            ToastManager.Show(MiniEvents.TaskOf(week.type)); // that opens it
        if (IsLocked || IsSold || Wait > TimeSpan.Zero)
            return;
        if (Video is { } video)
        {
            AnalysticManager.VideoPopupClick(video.Place);
            RewardVideo.Play(video.Place, AfterVideo(video, whenDone));
        }
        else if (Array.Find(Price, static cost => cost.Purse.Owned() < cost.Price) is { Purse: not null } missing)
            missing.Purse.Lack(missing.Price - missing.Purse.Owned());
        else if (IsAsked)
            DialogConfirm.Show($"{Name}\n{Text("txt_do_you_buy_item")}", () => Trade(whenDone), picture: () => PriceTags(46));
        else
            Trade(whenDone);
    }

    void Trade(Action whenDone)
    {
        if (!IsReady)
            return;
        var present = new Present(Source, DetailSource.Event);
        foreach (var (purse, price) in Price)
            if (price > 0)
                purse.Spend(price, present.Token);
        Give(present, whenDone);
    }

    IEnumerator<Wait> AfterVideo((PlacementName Place, string Pause) video, Action whenDone)
    {
        yield return Engine.Wait.Frame;
        AnalysticManager.VideoWatched(video.Place);
        ItemManager.SetDailyVideoWatched(1);
        ItemManager.WriteTimestamp(video.Pause, ItemManager.Now.AddSeconds(VideoPause));
        Give(new(Source, DetailSource.Event), whenDone);
    }

    void Give(Present present, Action whenDone)
    {
        CountOne();
        Report?.Invoke(present.Token);
        if (Draw != null)
            Draw(present);
        else
            present.Give(gives);
        present.Show();
        whenDone();
    }
}
