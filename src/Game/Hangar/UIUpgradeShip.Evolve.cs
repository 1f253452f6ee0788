namespace Torvane;

/// <summary>Stars, evolve stones, and the two great steps of a ship: it evolves, and at its highest power it is promoted.</summary>
public partial class UIUpgradeShip
{
    public const int MostEvolves = 3, MostStars = 6, LastWithFusion = 9;

    /// <summary>By the ship's number from 1; those above the ninth have all.</summary>
    static readonly int[] stars = [1, 1, 1, 2, 2, 3, 4, 4, 5];

    /// <summary>The levels of weapon and power that each evolve needs.</summary>
    internal static readonly (int Limit, int Power)[] evolveLevels = [(4, 10), (6, 20), (8, 30)];

    public StarRow starRow;

    /// <summary>The evolving of the ship on view: its stones as a bar and as a number, and the button once all is there.</summary>
    public StatRow stoneEvolve;
    public Label evolveLocked;
    public PushButton btnEvolve;
    public Badge notiFullStone;

    /// <summary>Makes the stones of the first nine ships out of others.</summary>
    public SideCard btnFusion;

    public Tip evolveTip;
    public SceneObject fxEvolve;

    public PriceButton btnPromtion;

    public void UpdateStar(int ship)
    {
        var skin = GetSkinShipUsing(ship);
        var count = ship <= stars.Length ? stars[ship - 1] : MostStars;
        starRow.Count = Math.Clamp(count + (skin is 2 or 3 ? skin - 1 : 0), 1, MostStars);
        var evolved = ItemManager.GetShipUnlockEvolve(ship) >= 1;
        for (var i = 0; i < MostStars; i++)
            starRow.stars[i].Look = evolved && i < starRow.Count ? evolvedStar : null;
    }

    /// <summary>Shows how many evolve stones there are, and how many the next step needs.</summary>
    public void SetInfoRequireStoneUpgrade()
    {
        var (evolves, owned, need) = Evolving(index_);
        stoneEvolve.value.Text = evolves >= MostEvolves ? $"x{owned}" : $"{owned}/{need}";
        stoneEvolve.bar.Value = evolves >= MostEvolves ? 1 : owned / (float)need;
    }

    /// <summary>Shows how far a ship has evolved, and the button if it can go on.</summary>
    public void SetInfoEvolveShip(int ship)
    {
        var isOpen = ItemManager.PlayerLevel >= SyncDataUtil.LEVEL_EVOLVE_OPEN;
        stoneEvolve.Host.SetActive(isOpen);
        evolveLocked.Host.SetActive(!isOpen);
        btnFusion.Host.SetActive(isOpen && ship <= LastWithFusion && ItemManager.OwnsShip(ship));
        var (evolves, owned, need) = Evolving(ship);
        var hasStones = evolves < MostEvolves && owned >= need;
        var canEvolve = CanEvolve(ship);
        btnEvolve.Host.SetActive(canEvolve);
        stoneEvolve.value.Host.SetActive(!canEvolve);
        stoneEvolve.unit.Host.SetActive(!canEvolve);
        stoneEvolve.unit.Picture = ShipPrice.PictureOfStone(ship);
        notiFullStone.Count = isOpen && hasStones && !canEvolve ? -1 : 0;
        stoneEvolve.name.Text = Text("txt_evolve_state", Math.Min(evolves + 1, MostEvolves));
        evolveTip.text = evolves >= MostEvolves ? Text("txt_evolved_fully")
            : Text("txt_evolve_needs", need, evolveLevels[evolves].Power, evolveLevels[evolves].Limit);
        SetInfoRequireStoneUpgrade();
    }

    /// <summary>Its stones and levels are there.</summary>
    public static bool CanEvolve(int ship)
    {
        var (evolves, owned, need) = Evolving(ship);
        return ItemManager.PlayerLevel >= SyncDataUtil.LEVEL_EVOLVE_OPEN && evolves < MostEvolves && owned >= need && ItemManager.OwnsShip(ship)
            && DecodeData.Get(GAMESTATE.LIMIT_POWER2 + ship) >= evolveLevels[evolves].Limit
            && DecodeData.Get(GAMESTATE.POWER_UP_SHIP2 + ship) >= evolveLevels[evolves].Power;
    }

    public void ClickEvolve()
    {
        var ship = index_;
        var (evolves, owned, need) = Evolving(ship);
        if (Hangar.isUpgrade || evolves >= MostEvolves || owned < need)
            return;
        Hangar.Pause();
        SoundManager.instance.PlaySoundFx(GAMESTATE.SOUND_TRANSFORM10);
        fxEvolve.SetActive(false);
        fxEvolve.SetActive(true);
        var bindingToken = WKUtils.NewId_FromRandomLong();
        ItemManager.SetEvolveStone(ShipPrice.StoneOf(ship), -need, bindingToken, TransactionSource.EvolveShip);
        ItemManager.SetShipUnlockEvolve(ship, evolves + 1);
        AnalysticManager.Evolve_Success(ship);
        UpdateProfileBehaviour.OnEvolveShip(ship, evolves + 1, bindingToken);
        Hangar.UpdateCP(true);
        UpdateStar(ship);
        SetInfoEvolveShip(ship);
        Hangar.ShowGain(Text("txt_evolve_state", evolves + 1), stoneEvolve);
        ItemManager.evolveLevel[ship - 1] = evolves + 1;
        WKShipSkinController.currentUIShipSkinCtrl.OrNull()?.PlayEvolveIntro();
    }

    /// <summary>A ship at its highest power waits to be promoted.</summary>
    public void ShowPromotion(bool isDue)
    {
        btnPromtion.Host.SetActive(isDue);
        if (isDue)
            ShowOrbs(btnPromtion, 0);
    }

    /// <summary>What the promotion of the ship on view costs, or of one of its skins.</summary>
    public static void ShowOrbs(PriceButton button, int skin) =>
        button.Set("orb", PromotionCost(skin), NewbieEventManager.GetOverloadBall() >= PromotionCost(skin));

    public void ClickPromotion() => AskPromotion(0);

    /// <param name="skin">0 is the ship itself.</param>
    public void PromotionSuccess(int ship, int skin, string bindingToken)
    {
        NewbieEventManager.SetPromotionShip(ship, skin, 1);
        btnPromtion.Host.SetActive(false);
        ToastManager.Show(Text("txt_promoted"));
        if (skin == 0)
        {
            SetInfoRequireStoneUpgrade();
            Hangar.SetLayoutUpgrade(ship - 1);
        }
        else
            SetInfoPowerSkin(skin);
        UpdateProfileBehaviour.OnPromotionShipSkin(ship, skin, bindingToken);
    }

    static readonly Look evolvedStar = new() { Hue = 0.62f };

    static int PromotionCost(int skin) =>
        skin == 0 ? NewbieEventManager.promotionSO.shipTear[index_ - 1] : NewbieEventManager.promotionSO.shipSkinTear[skin - 1];

    void AskPromotion(int skin)
    {
        if (NewbieEventManager.GetOverloadBall() < PromotionCost(skin))
            DialogConfirm.Show(Text("msg_not_enough_orbs"), DialogInapp.ShowItems);
        else
            DialogConfirm.Show(Text(skin == 0 ? "msg_promote_ship" : "msg_promote_skin"), () => Promote(skin),
                picture: () => new PriceTag("orb", PromotionCost(skin), 52));
    }

    void Promote(int skin)
    {
        var cost = PromotionCost(skin);
        if (NewbieEventManager.GetOverloadBall() < cost || NewbieEventManager.GetPromotionShip(index_, skin) == 1)
            return;
        var bindingToken = WKUtils.NewId_FromRandomLong();
        NewbieEventManager.SetOverloadBall(-cost, bindingToken, TransactionSource.Promotion);
        PromotionSuccess(index_, skin, bindingToken);
    }

    /// <summary>How often a ship has evolved, the stones that there are for it, and those that the next time needs.</summary>
    static (int Evolves, int Owned, int Need) Evolving(int ship)
    {
        var evolves = Math.Clamp(ItemManager.GetShipUnlockEvolve(ship), 0, MostEvolves);
        return (evolves, ItemManager.GetEvolveStone(ShipPrice.StoneOf(ship)),
            evolves >= MostEvolves ? 0 : ItemManager.stone_require[(ship - 1) * MostEvolves + evolves]);
    }
}
