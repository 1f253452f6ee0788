/*
 * Shows the boosters for duels and lets the player read about them, buy them or arm them. Show
 * refreshes the popup and opens it; a click goes through ClickBooster, which explains, arms at
 * once or asks for payment first. Buy and the free case meet in Arm, which redraws the cells and
 * tells an existing room, so that the others learn of it. The table of boosters sets the order for
 * cells and prices alike.
 */
namespace Torvane;

/// <summary>Arms the boosters that the player takes into his matches. An armed one stays so until a match begins with it.</summary>
public class UIPvpBoosterSelector : SingletonPopup<UIPvpBoosterSelector>
{
    const int BoosterItem = 4;

    /// <summary>
    /// The position is the index for cells, prices and ClickBooster alike; a new row here gets its
    /// cell and price from Build.
    /// </summary>
    static readonly (PvPBooster Booster, string Title, string Name, string Description)[] all =
    [
        (PvPBooster.Shield, "title_shield_booster", "title_booster_shield_la", "desc_booster_shield_la"),
        (PvPBooster.Bomb, "title_bomb_booster", "title_booster_bomb_dragon", "desc_booster_bomb_dragon"),
        (PvPBooster.Support, "title_support_booster", "title_celestial_blessing", "desc_celestial_blessing"),
    ];

    public ItemCell[] cells;
    public PriceTag[] prices;
    public Switch toggleAutoBuy;

    /// <summary>Used boosters are bought again before each match.</summary>
    public static bool autoBuyPvpBoosters
    {
        get => WKEncryptedData.GetBool("AutoBuyPvpBoosters");
        set => WKEncryptedData.SetBool("AutoBuyPvpBoosters", value);
    }

    public static void Show()
    {
        var ui = Instance;
        // The switch takes over the stored choice before the popup opens, as Build creates it
        // switched off.
        ui.toggleAutoBuy.SetQuietly(autoBuyPvpBoosters);
        ui.Refresh();
        ui.Open();
    }

    /// <summary>Says what is missing or what the booster does, or arms it.</summary>
    public void ClickBooster(int index)
    {
        var (booster, title, name, description) = all[index];
        // The order of the tests matters: one that cannot be armed only gives its reason, and one
        // already armed only its description, so neither is paid for. A price below 1 skips the
        // purchase, and anything else waits for the player's consent.
        if (!booster.CanArm)
            DialogConfirm.Show(Text(booster.IsUnlocked() ? "msg_not_augmented" : "msg_locked_booster", Text(name)), title: Text("title_requirement"));
        else if (booster.IsReady)
            DialogConfirm.Show($"<color=cyan>{Text(name)}</color>\n\n{Describe(description)}",
                title: Text(title), align: Align.Left, fontSize: 20, lineSpacing: 1.5f);
        else if (booster.Price < 1)
            Arm(booster);
        else
            UIDialogBuyItem.Show(BoosterItem, booster.Price, () => Buy(booster), desc: Describe(description),
                costGold: PvpConfig.instance.boosterUseGold, name: Text(name), itemType: booster.Item);
    }

    protected override Element Build()
    {
        // Each cell passes its own position in the table on to ClickBooster.
        cells = [.. all.Select((one, i) => Cell(RewardLook.Of(one.Booster.Item), () => ClickBooster(i)))];
        prices = [.. all.Select(static _ => new PriceTag(PvpConfig.instance.boosterUseGold ? "gold" : "crystal", 0, 26))];
        var row = new Row(16);
        for (var i = 0; i < all.Length; i++)
            row.Add(new Column(10, 180, 270, VerticalAlign.Top) { cells[i], new Label(Text(all[i].Name), 22, Ink.Ice, 180, 30), prices[i] });
        return new PopupFrame(Text("title_boosters"), 650, 500, () => Hide())
        {
            row.At(0, 40),
            new Well(560, 84)
            {
                new Label(Text("txt_rearm_boosters"), 23, Ink.Ice, 420, 64, Align.Left, wrap: true).Pin(0, 0.5f).At(22, 0),
                new Switch(false, static isOn => autoBuyPvpBoosters = isOn).Pin(1, 0.5f).At(-18, 0).Out(out toggleAutoBuy),
            }.At(0, -170).Hidden(!PvpConfig.instance.autoRebuyBooster),
        };
    }

    static ItemCell Cell(RewardLook look, Action clicked)
    {
        var cell = new ItemCell("gift", "", look.Tier, 168, clicked);
        cell.icon.Picture = look.Icon;
        return cell;
    }

    /// <summary>What a booster does, with its times.</summary>
    internal static string Describe(string key) => Text(key, PvpConfig.instance.cbSuppDur1, PvpConfig.instance.cbSuppDur2);

    void Buy(PvPBooster booster)
    {
        // If the payment fails, nothing is armed and the cells stay as they are.
        if (PvPBooster.TryPay(booster.Price))
            Arm(booster);
    }

    void Arm(PvPBooster booster)
    {
        booster.Arm();
        Refresh();
        // The popup can also be used without a room, and then there is nobody to tell.
        if (RoomManager.Instance != null)
            RoomManager.Instance.ShowBoosters();
    }

    void Refresh()
    {
        // This comes before the loop, which reads the state of each booster afresh.
        PvPBooster.TakeAlong();
        for (var i = 0; i < all.Length; i++)
        {
            var booster = all[i].Booster;
            (cells[i].Locked, cells[i].Chosen) = (!booster.CanArm, booster.IsReady);
            prices[i].Set(booster.Price);
            // A price stands only where a click can still lead to arming. An unlocked booster at 5
            // shows 5; once armed, its cell is chosen and the price goes.
            prices[i].Host.SetActive(booster.CanArm && !booster.IsReady);
        }
    }
}
