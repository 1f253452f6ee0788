/*
 * Builds the hangar's drone page and keeps it in step with what is stored for the drone on view.
 * Build comes first, since its Out calls fill the fields that the other methods write to, and it
 * hands the strip, the name, the arrows and the notice marks to the screen. After that SetInfo is
 * the one way to redraw: it reads ItemManager afresh, has CheckRequireUnlock settle the
 * requirements and then prices the buttons. The click handlers pay and store before they call it,
 * so it keeps no state of its own.
 */
namespace Torvane;

public partial class UIMiniShip
{
    public DronePicture picture;
    public StarRow stars;

    /// <summary>The player's drone tickets and card pieces.</summary>
    public PriceTag txtTicket, txtPiece;

    public SideCard btnSkin;
    public StatRow stat;
    public Label txtAbout, txtRequireUnlock;

    /// <summary>Each thing can be paid in two ways.</summary>
    public PriceButton btnUnlockTicket, btnUnlockPiece, btnUpgradeTicket, btnUpgradePiece, btnPromotion;

    /// <summary>The two that a merged drone is made of, where its price will stand once both are strong enough.</summary>
    public Row parents;

    /// <summary>
    /// Only the main half of the page. The skin view can hide it while this component, which sits
    /// in the sheet around it, goes on running; OnFrame therefore asks whether it is active before
    /// it takes keys.
    /// </summary>
    SceneObject page;

    internal Sheet Build(UIUpgradeShip screen)
    {
        // Entry i of listMini is drone i + 1, an order that UIDroneSkin relies on when it redraws
        // a picture. The list must be full before the strip is made from it.
        for (var drone = 1; Exists(drone); drone++)
        {
            // A copy for each round: the lambda would otherwise share the loop's variable, and
            // every picture would select the number at which the loop ended.
            var index = drone - 1;
            screen.listMini.Add(new(new DronePicture(84, drone, ItemManager.GetDroneSkinActive(drone)).Resting(), () => screen.ClickSelectMini(index)));
        }
        var bench = new Bench("", new DronePicture(230).Out(out picture), screen.ClickBack, screen.ClickNext, UIPresets.Button())
        {
            Bench.Strip(screen.listMini).Out(out screen.srMini),
        };
        (screen.txtNameMini, screen.btnBackMini, screen.btnNextMini) = (bench.head.title, bench.previous, bench.next);
        bench.under.Add(new StarRow(0, UIUpgradeShip.MostStars, 34).Out(out stars));
        bench.left.Add(new SideCard("paint", Text("btn_skins"), ClickDroneSkin).Out(out btnSkin));
        btnSkin.badge.IsArrow = true;
        bench.right.Add(new SideCard("play", Text("btn_try"), ClickTryNow));
        // The order of the children counts: Out(out page) has to run before page is passed to the
        // skin view. That view starts hidden, so it takes no keys until it is opened.
        return new Sheet("Drones")
        {
            this,
            new Sheet("Main")
            {
                bench,
                new Row(34) { new PriceTag("ticket", 0, 26).Out(out txtTicket), new PriceTag("piece", 0, 26).Out(out txtPiece) }.At(0, 404),
                Bench.Panel(
                    new StatRow("bolt", Text("title_power"), Ink.Orange).WithTip("").At(0, 62).Out(out stat),
                    new Label("", 27, Ink.Ice, Bench.PanelWidth - 80, 104, wrap: true).Out(out txtAbout),
                    new Label("", 25, Ink.Gold, Bench.PanelWidth - 80, 40).At(0, -80).Out(out txtRequireUnlock)),
                Bench.Buttons(
                    new PriceButton(Text("title_get"), ClickUnlockTicket, 384, 118, "gold", "unlock").Out(out btnUnlockTicket),
                    new PriceButton(Text("title_get"), ClickUnlockPiece, 278, 118).Out(out btnUnlockPiece),
                    new PriceButton(Text("btn_more_power"), ClickUpgradeTicket, 384, 118, "gold", "bolt").WithArrow(out screen.notiMiniUpgradeTicket)
                        .Out(out btnUpgradeTicket),
                    new PriceButton(Text("btn_more_power"), ClickUpgradePiece, 278, 118).WithArrow(out screen.notiMiniUpgradePiece).Out(out btnUpgradePiece),
                    new PriceButton(Text("btn_promote"), ClickPromotionDrone, 384, 118, "purple", "evolve").Out(out btnPromotion)),
                Bench.Buttons().Out(out parents),
            }.Out(out page),
            new UIDroneSkin().Build(screen, page).Hidden().Out(out screen.droneSkinObj),
        };
    }

    /// <summary>
    /// Activating is enough: the view's OnEnabled picks up the drone on view and hides the main
    /// page, and its OnDisabled brings that back and calls SetInfo.
    /// </summary>
    public void ClickDroneSkin() => Screen.droneSkinObj.SetActive(true);

    void IFollowsPlayer.Refresh()
    {
        SetInfo();
        Screen.CheckNotiTabMini();
    }

    /// <summary>Shows the drone on view as it is now.</summary>
    public void SetInfo()
    {
        picture.Show(Drone, ItemManager.indexSkinDrone[Drone - 1]);
        // The table counts from 0, so drone 3 reads entry 2. It must have an entry for each drone
        // that can be selected, or this throws.
        stars.Count = numberStar[Drone - 1];
        txtTicket.Set(ItemManager.GetTicketMiniship());
        txtPiece.Set(ItemManager.GetPiece());
        // Has to run before the text is placed, which depends on whether txtRequireUnlock is
        // empty.
        CheckRequireUnlock();
        // Here isPromoted means that the promotion is still due: the drone stands at the promotion
        // level without it. The promotion button then replaces both upgrade buttons.
        var (isOwned, isPromoted) = (IsOwned, IsOwned && NeedsPromotion(Drone, Power));
        stat.Host.SetActive(isOwned);
        txtAbout.At(0, isOwned ? -34 : txtRequireUnlock.Text == "" ? 0 : 24);
        txtAbout.Text = Text($"txt_drone{Drone}_about") + (isOwned && Drone == 1 ? "\n" + Text("txt_drone_joins") : ""); // everybody's first one
        btnPromotion.Host.SetActive(isPromoted);
        btnUpgradeTicket.Host.SetActive(isOwned && !isPromoted);
        btnUpgradePiece.Host.SetActive(isOwned && !isPromoted);
        if (isOwned)
        {
            SetIndexPower();
            ShowUpgrade();
        }
        else
        {
            DronePrice.OfUnlock(Drone).Show(btnUnlockTicket);
            DronePrice.OfUnlock(Drone).ShowPieces(btnUnlockPiece);
        }
    }

    /// <summary>What must be there first stands in place of the price.</summary>
    public void CheckRequireUnlock()
    {
        // Only the first gap is told. A parent of a merged drone is asked for with its power even
        // if it is not owned; a plain predecessor has power 0 and is only to be unlocked.
        var missing = IsOwned ? [] : Missing(Drone).ToArray();
        txtRequireUnlock.Host.SetActive(missing.Length > 0);
        txtRequireUnlock.Text = missing is [var (drone, power), ..]
            ? power == 0 ? Text("txt_require_unlock", DroneName(drone)) : Text("txt_require_power", DroneName(drone), power) : "";
        btnUnlockTicket.Host.SetActive(!IsOwned && missing.Length == 0);
        btnUnlockPiece.Host.SetActive(!IsOwned && missing.Length == 0);
        // Relies on Count falling at once with each tile destroyed; a delayed removal would keep
        // this loop running.
        while (parents.Transform.Count > 0)
            parents.Transform[0].Host.DestroyNow();
        if (missing.Length == 0 || Drone <= ItemManager.TOTAL_MINISHIPS)
            return;
        var (first, second) = SkillDrone.ParentsOf(Drone);
        // Tuples compare by value, so a parent is ready when its pair with powerRequireUnlock is
        // absent from missing. With parents at 12 and 9, the first gets a check and the second, if
        // owned, no icon; one not owned gets the lock.
        parents.Add(Parent(first, !missing.Contains((first, powerRequireUnlock))));
        parents.Add(Parent(second, !missing.Contains((second, powerRequireUnlock))));
        parents.Rebuild();
    }

    /// <summary>A press turns the page to it.</summary>
    static Tile Parent(int drone, bool isReady) => new(331, 118, () => Screen.ClickSelectMini(drone - 1))
    {
        new DronePicture(92, drone).Resting().Pin(0, 0.5f).At(12, 0),
        new Label(DroneName(drone), 26, width: 204, height: 36, align: Align.Left).Pin(0, 0.5f).At(116, 19),
        new Label($"{Text("title_power")} {ItemManager.GetPowerMiniShip(drone)}/{powerRequireUnlock}", 22, isReady ? Ink.Green : Ink.Danger, 204,
            32, Align.Left)
            .Pin(0, 0.5f).At(116, -19),
        new Icon(isReady ? "check" : "lock", 30, isReady ? Ink.Green : Ink.Ice).Pin(1, 1).At(-8, -8).Hidden(!isReady && ItemManager.GetMiniShip(drone) == 1),
    };

    public void SetIndexPower()
    {
        // The top is the promotion level until the drone is promoted, then the full power. A power
        // already above that level counts as promoted, whatever the flag says.
        var (power, top) = (Power,
            Power > SyncDataUtil.PROMOTION_SKIN_POWER || NewbieEventManager.GetPromotionDrone(Drone, 0) == 1
                ? SyncDataUtil.DRONE_POWER
                : SyncDataUtil.PROMOTION_SKIN_POWER);
        stat.ShowLevel(power, top);
        stat.gain.Text = power < top ? "+1" : "";
        // From the promotion level on, the next raise brings a tech point through GiveTechPoint,
        // so the tip changes there and not one level later.
        stat.Get<Tip>().text = Text(power < SyncDataUtil.PROMOTION_SKIN_POWER ? "tip_drone_power" : "txt_tech_core_des");
        Log.Info("---indexPowerDrone:" + power);
    }

    internal static string DroneName(int drone, int skin = 0) => Text(UIUpgradeShip.GetNameMini(drone - 1)) + (skin == 0 ? "" : " S" + skin);

    void ShowUpgrade()
    {
        // Full power is checked first, so no price is asked for a level beyond the last.
        var isFull = Power >= SyncDataUtil.DRONE_POWER;
        btnUpgradeTicket.Interactable = btnUpgradePiece.Interactable = !isFull;
        if (isFull)
        {
            btnUpgradeTicket.ShowNoPrice(Text("title_max"));
            btnUpgradePiece.ShowNoPrice(Text("title_max"));
        }
        else if (NeedsPromotion(Drone, Power))
            ShowOrbs(btnPromotion, Drone, 0);
        else
        {
            DronePrice.OfPower(Drone, Power).Show(btnUpgradeTicket);
            DronePrice.OfPower(Drone, Power).ShowPieces(btnUpgradePiece);
        }
    }
}
