namespace Torvane;

/// <summary>
/// The place of a board event: the board itself, its quests, what its coins buy and its shop. A board decides first, gives, and then only shows; who does not
/// want to wait presses anywhere, or ticks that once and for all.
/// </summary>
abstract class BoardPopup<T> : MiniEventPlace<T> where T : BoardPopup<T>, new()
{
    protected const string BoardTab = "tab_board";

    const float Hurry = 0.12f;

    bool isStale, isHurried;
    Steps show;
    Present present;

    protected abstract BoardManager Event { get; }

    /// <summary>The board's own sign, and the text that explains it.</summary>
    protected abstract (string Icon, string Help) Signs { get; }

    protected abstract Element Board();

    protected override MiniEvent Kind => Event.kind;

    protected bool IsPlaying => show != null;

    protected bool IsQuick => isHurried || Event.Saved.skipAnim;

    /// <summary>Single small prizes only rise from where they lay, and no result stops the game.</summary>
    protected virtual bool IsBrief => Event.Saved.skipAnim;

    /// <summary>Where the last prize lay.</summary>
    protected Vector2 Spot { get; set; }

    protected override TabbedPage.Leaf[] Leaves =>
    [
        new(Signs.Icon, BoardTab, Board) { Sign = () => Event.GiftsReady },
        new("list", TasksTab, Quests) { Sign = () => Event.QuestsReady },
        .. Event.Assets.listExItem.Count == 0
        ? Array.Empty<TabbedPage.Leaf>()
        : [new("star", TradesTab, () => Cards(Event.Trades, "star", Refresh).At(0, -20)) { Sign = () => Event.HasNotifyExchange ? -1 : 0 }],
        new("shop", ShopTab, () => BoardShop.Make(Event, Refresh)) { Sign = () => Event.HasNotifyShop ? -1 : 0 },
    ];

    /// <summary>A turn, as the player's press on the golden button takes it.</summary>
    protected abstract void PlayOnce();

    protected override (string, Action)[] Tests =>
    [
        ("Play by itself", () => Every(0.1f, 1.5f, PlayOn)), ("Stop playing", () => Cancel(PlayOn)),
        ("10 of each", () =>
        {
            foreach (var kind in Event.counters.Keys)
                Event.Change(kind, 10, TransactionSource.Cheat, "Buffer");
        }),
        ("All quests done", () =>
        {
            Event.Assets.listQuest.ForEach(quest => Event.Saved.listQuest[quest.index].counter = quest.target[^1]);
            Event.SaveAndShow();
        }),
        ("All quests anew", () =>
        {
            Event.Saved.listQuest.ForEach(static quest => (quest.counter, quest.claimed) = (quest.index == 0 ? 1 : 0, 0));
            Event.SaveAndShow();
        }),
        ("Begin anew", () =>
        {
            Event.Saved.endTime = "";
            Event.Save();
            Event.ReloadData();
            Event.SaveAndShow();
        }),
    ];

    void PlayOn()
    {
        if (Event.Owned(Event.currency) > 0)
            PlayOnce();
        else
            Cancel(PlayOn);
    }

    protected override void OnWake()
    {
        base.OnWake();
        Event.changed = () => isStale = true;
    }

    protected override void OnDestroyed()
    {
        Event.changed = null;
        ItemManager.isPlayingMiniEvent = false;
        base.OnDestroyed();
    }

    /// <summary>What is being shown goes on to its end.</summary>
    protected override void Follow() => isStale = true;

    /// <summary>The way back only hurries what is being shown.</summary>
    public override void Hide()
    {
        if (IsPlaying)
            isHurried = true;
        else
            base.Hide();
    }

    protected override void OnFrame()
    {
        if (IsPlaying)
        {
            isHurried |= Input.PointerDown;
            if (!show.IsOver)
                return;
            (show, isHurried, isStale, ItemManager.isPlayingMiniEvent) = (null, false, true, false);
            if (IsBrief && present?.Items.ToArray() is [{ Amount: > 0 } only] && RewardLook.Of(only.Kind).Tier <= Tier.Rare)
                Rise(only, Spot);
            else
                present?.Show();
            present = null;
        }
        if (!isStale)
            return;
        isStale = false;
        Refresh();
    }

    /// <summary>A prize that rises from its place and fades.</summary>
    protected void Rise(PackItem prize, Vector2 from)
    {
        const float Time = 0.9f, High = 130;
        var tag = new PriceTag("gift", $"+{Grouped(prize.Amount)}", 40, Ink.Gold).At(from.X, from.Y);
        tag.icon.Picture = PictureOf(prize.Kind);
        tag.amount.Outline = 3;
        place.page.Cover(tag);
        tag.Rect.AnchoredMoveYTo(from.Y + High, Time).With(Ease.OutCubic).Unscaled().Then(() => tag.Host.Destroy());
        Sound("Pickup");
    }

    /// <summary>Shows what has happened already, on a part of the board; where that is left, the show is over.</summary>
    /// <param name="present">What came of it.</param>
    protected void Play(Element on, IEnumerator<Wait> steps, Present present = null)
    {
        (this.present, isHurried, ItemManager.isPlayingMiniEvent) = (present, false, true);
        show = on.Host.AddComponent<Steps>();
        show.Begin(steps);
    }

    /// <summary>Cells open when the board comes.</summary>
    protected static void Unfold(Element[] cells, Action whenOpen = null)
    {
        foreach (var cell in cells)
        {
            cell.Transform.LocalScale = new(0, 1);
            cell.Transform.ScaleTo(1, 0.25f).Unscaled().Then(cell == cells[^1] ? whenOpen : null);
        }
    }

    protected Wait Beat(float seconds) => Wait.Real(IsQuick ? seconds * Hurry : seconds);

    protected static void Sound(string name) => SoundManager.instance.PlaySoundUI(name, isOneShot: true);

    /// <summary>Until the counts of the day begin anew.</summary>
    protected static CountdownPill UntilMidnight() => new("", 172) { Left = static () => Calendar.LeftToday };

    /// <summary>Below the board: how many, whether to wait, and the rules.</summary>
    protected Row Foot(params Element[] line)
    {
        var foot = new Row(22);
        foreach (var part in line)
            foot.Add(part);
        foot.Add(new CheckBox(Text("txt_quick"), Event.Saved.skipAnim, isOn =>
        {
            Event.Saved.skipAnim = isOn;
            Event.Save();
        }, 150));
        foot.Add(new IconButton("info", () => DialogConfirm.Show(Text(Signs.Help)), 56));
        return foot;
    }

    protected static Picture PictureOf(TypeRewardAll kind) => RewardLook.Of(kind).Icon;

    /// <summary>The road of all gifts, from the one that comes next.</summary>
    protected UIProgress Road(TypeRewardAll points)
    {
        var gifts = Event.Assets.listRwItem;
        var next = gifts.FindIndex(gift => !Event.Saved.listRwItem[gift.index].claimed);
        var road = new UIProgress(690, "star", [.. gifts.Select(static gift => gift.point)],
            [.. gifts.Select(static gift => gift.Gift.Shown)], next < 0 ? gifts.Count - 1 : next)
        {
            OnChestClicked = index =>
            {
                if (Event.IsReady(gifts[index]))
                    Event.ClaimProgress();
                else
                    UIItemInfo.Show(gifts[index].Gift.index);
            },
        };
        road.eventItem.icon.Picture = PictureOf(points);
        road.SetItemQuantity(Event.Points);
        road.SetChestState([.. gifts.Select(gift => Event.Saved.listRwItem[gift.index].claimed ? UIChest.State.Open
            : Event.IsReady(gift) ? UIChest.State.Close : UIChest.State.Disable)]);
        return road.At(0, 405);
    }

    Column Quests()
    {
        var rows = new Column(10, vertical: VerticalAlign.Top);
        foreach (var quest in Event.Assets.listQuest.OrderByDescending(quest => quest.IsReady(Event.Saved.listQuest[quest.index])))
        {
            var saved = Event.Saved.listQuest[quest.index];
            var step = Math.Min(saved.claimed, quest.target.Count - 1);
            var (icon, way) = WayTo(quest.type);
            var row = new QuestRow(icon, BrisaEvent.Model.EventQuestModel.GetTaskTitle(quest.type, quest.target[step]), "gold", $"+{quest.reward[step]}", Event.ClaimQuests,
                way == GoSceneQuest.None ? null : () => QuestWay.Of(way)?.Press());
            row.reward.icon.Picture = PictureOf(Event.currency);
            row.Show(Math.Min(saved.counter, quest.target[step]), quest.target[step], saved.claimed == quest.target.Count);
            rows.Add(row);
        }
        if (Event.type != BrisaEventType.LuckyDraw)
            rows.Add(UntilMidnight());
        return rows.Pin(0.5f, 1).At(0, -180);
    }

    static (string Icon, GoSceneQuest Way) WayTo(NewDailyQuestID type) => type switch
    {
        NewDailyQuestID.LOGIN => ("calendar", GoSceneQuest.None),
        NewDailyQuestID.PLAY_PVP => ("swords", GoSceneQuest.PVP),
        NewDailyQuestID.OPEN_CHEST => ("chest", GoSceneQuest.Chest),
        NewDailyQuestID.WATCH_ADS => ("video", GoSceneQuest.Video),
        NewDailyQuestID.PLAY_EVENT => ("ticket", GoSceneQuest.None),
        _ => ("planet", GoSceneQuest.Campain),
    };

    /// <summary>Runs the steps as long as its part of the board is there.</summary>
    sealed class Steps : Component
    {
        public bool IsOver { get; private set; }

        public void Begin(IEnumerator<Wait> steps) => Run(Through(steps));

        protected override void OnDestroyed() => IsOver = true;

        IEnumerator<Wait> Through(IEnumerator<Wait> steps)
        {
            while (steps.MoveNext())
                yield return steps.Current;
            IsOver = true;
        }
    }
}
