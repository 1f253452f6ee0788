namespace Torvane;

/// <summary>
/// Lends the player a better ship for one battle: for a pass, or for gold or crystals, which buy a pass. The pass is used up when the battle begins
/// (<see cref="TakePass"/>), and the choice is kept in <see cref="ItemManager.startShip"/> until then.
/// </summary>
public partial class UIChooseSpaceship : SingletonPopup<UIChooseSpaceship>
{
    /// <summary>Who asks: the preparation of a level, that of the world boss, or that of the clan boss.</summary>
    public const int ForLevel = 0, ForWorldBoss = 1, ForClanBoss = 2;

    /// <summary>From this ship on a pass costs crystals, not gold.</summary>
    public const int FirstForCrystals = 6;

    /// <summary>Battles of the campaign that a ship which was just bought begins by itself.</summary>
    public const int FirstBattles = 3;

    const int FirstShip = 2;

    /// <summary>In which the last battle began, less one: 0 is the player's own.</summary>
    internal const string LastShip = "RecordItemStartShip";

    /// <summary>One that was just bought, as <see cref="LastShip"/>, and the battles that it still begins.</summary>
    const string NewShip = "NewShip", FirstLeft = "FirstBattlesLeft";

    /// <summary>The price of a pass, from ship 2 on.</summary>
    public static readonly int[] costShip = [500, 500, 2000, 2500, 1, 1, 1, 2, 2];

    /// <summary>From which VIP level on each of them needs no pass.</summary>
    static readonly int[] freeFrom = [3, 3, 6, 7, 8, 9, 10, 11, 12];

    public int isBossWorld;

    static IEnumerable<int> Ships => Enumerable.Range(FirstShip, costShip.Length);

    /// <summary>The player could take some ship without paying.</summary>
    public static bool HasAny => Ships.Any(IsReady);

    public static void Show(int isBossWorld)
    {
        var ui = Instance;
        ui.isBossWorld = isBossWorld;
        ui.Init();
        ui.Open();
    }

    public static bool IsFree(int ship) =>
        ItemManager.vip >= freeFrom[ship - FirstShip] || Rentmanager.IsLent(ship) || ItemManager.retryShip == ship;

    /// <summary>The passes that nobody needs any more from this VIP level on.</summary>
    public static IEnumerable<TypeRewardAll> FreeFrom(int vip) =>
        Ships.Where(ship => freeFrom[ship - FirstShip] == vip).Select(static ship => TypeRewardAll.NUM_SPACE2 + ship - FirstShip);

    /// <summary>He has a pass, or needs none.</summary>
    public static bool IsReady(int ship) => HasPasses(ship) && (IsFree(ship) || ItemManager.GetNumSpaceShip(ship) > 0);

    public static bool HasPasses(int ship) => Ships.Contains(ship);

    /// <summary>Who has a new ship flies it: it is chosen for his next battles of the campaign.</summary>
    public static void BeginWith(int ship)
    {
        if (!HasPasses(ship))
            return;
        ItemManager.AddNumSpaceShip(ship, FirstBattles);
        WKEncryptedData.SetInt(NewShip, ship - 1);
        WKEncryptedData.SetInt(FirstLeft, FirstBattles);
    }

    /// <summary>Chooses the ship that is lent after a loss, a new one, or that of the last battle, as far as there are passes.</summary>
    public static void Restore(bool isCampaign = false)
    {
        var ship = isCampaign && ItemManager.retryShip > 0 ? ItemManager.retryShip - 1
            : WKEncryptedData.GetInt(isCampaign && WKEncryptedData.GetInt(FirstLeft) > 0 ? NewShip : LastShip);
        ItemManager.startShip = ship > 0 && IsReady(ship + 1) ? ship : 0;
    }

    /// <summary>
    /// Keeps the choice for the next battle. Of the first ones of a new ship only the last does; another choice ends them. A lent ship is none.
    /// </summary>
    public static void Record(bool isCampaign = false)
    {
        if (ItemManager.startShip == ItemManager.retryShip - 1)
            return;
        var isNew = isCampaign && ItemManager.startShip == WKEncryptedData.GetInt(NewShip);
        var left = isNew ? Math.Max(0, WKEncryptedData.GetInt(FirstLeft) - 1) : 0;
        if (isCampaign)
            WKEncryptedData.SetInt(FirstLeft, left);
        if (left == 0)
            WKEncryptedData.SetInt(LastShip, ItemManager.startShip);
    }

    /// <summary>The battle begins with the chosen ship. Answers whose pass that took, or 0.</summary>
    public static int TakePass()
    {
        var ship = ItemManager.startShip + 1;
        if (ship < FirstShip || IsFree(ship) || ItemManager.GetNumSpaceShip(ship) <= 0)
            return 0;
        ItemManager.AddNumSpaceShip(ship, -1);
        return ship;
    }

    public void ClickSelectShip(int ship)
    {
        if (IsReady(ship))
        {
            SetStartSpaceShip(ship - FirstShip);
            return;
        }
        var price = costShip[ship - FirstShip];
        UIDialogBuyItem.Show(ship + 3, price, Buy, name: ShipName(ship), itemType: TypeRewardAll.NUM_SPACE2 + (ship - FirstShip));

        void Buy()
        {
            if (this != null && TryBuy(ship, price))
                SetStartSpaceShip(ship - FirstShip);
        }
    }

    public void ClickClose()
    {
        ShowAtCaller(0, false);
        base.Hide();
    }

    public override void Hide() => ClickClose();

    /// <summary>Takes a ship, from 0 for ship 2.</summary>
    public void SetStartSpaceShip(int index)
    {
        ItemManager.startShip = index + 1;
        ShowAtCaller(index + 1, true);
        base.Hide();
    }

    /// <summary>Who looks again begins anew.</summary>
    void Init()
    {
        ItemManager.startShip = 0;
        ShowAtCaller(0, false);
        Refresh();
    }

    static bool TryBuy(int ship, int price)
    {
        if (ship < FirstForCrystals)
        {
            if (!GoldInapp.TryPayGold(price, SpendGold.ItemInGame))
            {
                UIDialogBuyItem.CallShowGoldEnough(price);
                return false;
            }
        }
        else if (!GoldInapp.TryPayCrystal(price, SpendCrystal.ItemInGame, WKUtils.NewId_FromRandomLong(), TransactionSource.RentShip))
        {
            UIDialogBuyItem.ShowNotEnoughCrystal(price);
            return false;
        }
        ItemManager.AddNumSpaceShip(ship, 1);
        return true;
    }

    void ShowAtCaller(int index, bool isChoose)
    {
        switch (isBossWorld)
        {
            case ForWorldBoss: UiCustomWorldBoss.ChangeImageSpaceship(index, isChoose); break;
            case ForClanBoss: UiCustomClanBoss.ChangeImageSpaceship(index, isChoose); break;
            case ForLevel when UICustomItem.hasInstance: UICustomItem.Instance.ChangeImageSpaceship(index, isChoose); break;
        }
    }
}
