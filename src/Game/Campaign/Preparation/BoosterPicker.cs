namespace Torvane;

/// <summary>
/// The boosters that a player may take into a battle: he chooses them here, takes them
/// off again, and buys what he lacks. Every popup that prepares a battle has one.
/// </summary>
public sealed class BoosterPicker : Grid
{
    const float Space = 14;

    /// <summary>What each booster does in the battle, in the order of <see cref="Booster.All"/>.</summary>
    public static readonly string[] hints = ["txt_hint_bullet", "txt_hint_super", "txt_hint_health", "txt_hint_bomb", "txt_hint_shield", "txt_hint_slow"];

    public BoosterCell[] cells = [];

    /// <summary>Open over the booster that comes in several.</summary>
    public BoosterKinds kinds;

    /// <summary>The place that was pressed, before anything comes of it.</summary>
    public Action<int> touched;

    /// <summary>The name of the special kind that is wanted.</summary>
    public Action<string> named;

    public Action changed;

    bool isPlain;

    BoosterPicker() { }

    /// <param name="buttons">Those of <see cref="Booster.All"/> that come along here; without them all.</param>
    /// <param name="isPlain">Only the plain kinds are for choice.</param>
    public BoosterPicker(float size, int columns, int[] buttons = null, bool isPlain = false) : base(new(size), Space, columns)
    {
        this.isPlain = isPlain;
        var all = Booster.All();
        cells = [.. (buttons ?? [.. Enumerable.Range(0, all.Length)])
            .Select((button, place) => new BoosterCell(all[button], size, () => Click(place)) { IsOpen = all[button].IsOpen })];
        foreach (var cell in cells)
            Add(cell);
    }

    /// <summary>Chooses a booster, or takes it off again. One of which none is left can be bought.</summary>
    public void Click(int place)
    {
        if (cells[place].IsGift)
        {
            ToastManager.Show(Text("txt_gift_comes_along"));
            return;
        }
        var booster = cells[place].booster;
        var wasChosen = booster.IsChosen;
        CloseKinds();
        touched?.Invoke(place);
        booster.Kind = Booster.None;
        if (!isPlain && Enumerable.Range(1, booster.kinds.Length - 1).Any(booster.IsUnlocked))
            OpenKinds(place);
        else if (!wasChosen)
            Choose(place, 0);
        Refresh();
    }

    /// <summary>Chooses a kind of the booster, or offers it for crystals.</summary>
    public void Choose(int place, int kind)
    {
        var booster = cells[place].booster;
        var (name, text) = kind > 0 ? Describe(booster.kinds[kind]) : ("", Text(HintOf(booster)));
        if (kind > 0)
            named?.Invoke(name);
        if (!booster.TryChoose(kind))
            Offer(booster, kind, name, text);
        Refresh();
    }

    public void Refresh()
    {
        foreach (var cell in cells)
            cell.Refresh();
        changed?.Invoke();
    }

    /// <summary>Chooses what the last battle began with, as far as it is there.</summary>
    /// <param name="mode">Those that remember their own choice.</param>
    public void Restore(string mode = "")
    {
        foreach (var cell in cells)
            if (!cell.IsGift)
                cell.booster.Restore(mode);
    }

    public void Record(string mode = "")
    {
        foreach (var cell in cells)
            if (!cell.IsGift)
                cell.booster.Record(mode);
    }

    /// <summary>The battle begins. Answers the units that this took, in the order of <see cref="Booster.All"/>.</summary>
    public int[] Take()
    {
        var units = new int[hints.Length];
        foreach (var cell in cells)
            units[Array.IndexOf(hints, HintOf(cell.booster))] = cell.booster.Take();
        return units;
    }

    public bool CloseKinds()
    {
        var wasOpen = kinds != null;
        if (wasOpen)
            kinds.Host.DestroyNow();
        return wasOpen;
    }

    /// <summary>The name of a special kind, and all that it does.</summary>
    public static (string Name, string Text) Describe(TypeRewardAll kind) => kind switch
    {
        TypeRewardAll.ITEM_BOMB_THUNDER => (Text("title_booster_bomb_thunder"), Text("desc_booster_bomb_thunder")),
        TypeRewardAll.ITEM_BOMB_DRAGONFIRE => (Text("title_booster_bomb_dragon"), Text("desc_booster_bomb_dragon")),
        TypeRewardAll.ITEM_SHIELD_ICE => (Text("title_booster_shield_ice"), Text("desc_booster_shield_ice")),
        TypeRewardAll.ITEM_SHIELD_FIRE => (Text("title_booster_shield_fire"), Text("desc_booster_shield_fire")),
        TypeRewardAll.ITEM_SHIELD_LA => (Text("title_booster_shield_la"), Text("desc_booster_shield_la")),
        _ => default,
    };

    /// <summary>What it does, in one sentence.</summary>
    public static string HintOf(Booster booster) => hints[ButtonOf(booster)];

    static int ButtonOf(Booster booster) => Array.FindIndex(Booster.All(), one => one.kinds[0] == booster.kinds[0]);

    void OpenKinds(int place)
    {
        kinds = new(cells[place], kind =>
        {
            CloseKinds();
            Choose(place, kind);
        }, () => CloseKinds());
        InParents<BasePopup>().Host.Add(kinds.Host);
    }

    /// <summary>Sells a booster, and chooses it, on a screen that may be gone by then.</summary>
    void Offer(Booster booster, int kind, string name, string text)
    {
        var item = booster.kinds[0] == TypeRewardAll.ITEM_SLOW ? UIDialogBuyItem.SlowMotion : ButtonOf(booster);
        UIDialogBuyItem.Show(item, booster.Price(kind), Buy, desc: text, name: name, itemType: booster.kinds[kind]);

        void Buy()
        {
            if (this == null)
                return;
            if (booster.TryBuy(kind))
                booster.TryChoose(kind);
            else
                UIDialogBuyItem.ShowNotEnoughCrystal(booster.Price(kind));
            Refresh();
        }
    }
}
