namespace Torvane;

/// <summary>Shows a player who is about to start a level what would help him there. He goes for it, or starts all the same.</summary>
public partial class UIRecommnedGun : SingletonPopup<UIRecommnedGun>
{
    /// <summary>The skins of each ship that can be recommended, from ship 1 on.</summary>
    static readonly int[] skins = [3, 2, 1, 2, 2, 2, 2, 2, 1, 0];

    public Label txtName, txtContent;
    public ItemCell icon;
    public Button btnUpgrade, btnClose;
    public TypeRecommend typeRecommend;

    /// <summary>Tells the next screen what to open on.</summary>
    Action point;

    /// <summary>Nobody has asked for it: who only wants to fly is not led to where Enter buys.</summary>
    internal override Button EnterButton => btnClose;

    internal override Action TabAction => ClickUpgrade;

    public static void Show(TypeRecommend type)
    {
        var found = type == TypeRecommend.SHIP ? FindShip(ItemManager.shipRecommend) : type == TypeRecommend.SKIN ? FindSkin() : default;
        if (found.Point == null && type != TypeRecommend.SHIP && TalentManager.IsOpen)
            (type, found) = (TypeRecommend.CARD, FindCard()); // who has all skins may still improve a card
        if (found.Point == null)
        {
            UICustomItem.Instance.PlayCampaign();
            return;
        }
        var ui = Instance;
        (ui.typeRecommend, ui.icon.icon.Picture, ui.icon.Tier, ui.txtName.Text, ui.point) = (type, found.Picture, found.Tier, found.Name, found.Point);
        ui.txtContent.Text = Text(UIGameplay.instance != null ? "btn_try_now" : "msg_recommend_for_this_level");
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_DAILY_START);
        ui.Open();
    }

    public void ClickUpgrade()
    {
        (ItemManager.isBackSelectLV, ItemManager.levelShowRecommend) = (true, GameManager.levelScene);
        var scene = typeRecommend == TypeRecommend.CARD ? "Card" : "Upgrade";
        Hide(() =>
        {
            if (!ItemManager.isRecommendShowFirst && UICustomItem.hasInstance)
                UICustomItem.Instance.Hide(Go);
            else
                Go();
        });

        void Go()
        {
            point();
            WaitScene.LoadScene(scene);
        }
    }

    /// <summary>Starts the level all the same.</summary>
    public void ClickClose() => Hide(static () =>
    {
        ItemManager.shipRecommend = 0;
        if (!ItemManager.checkDrop && UICustomItem.hasInstance)
            UICustomItem.Instance.PlayCampaign();
    });

    static (Picture Picture, Tier Tier, string Name, Action Point) FindShip(int ship) =>
        ship > 0 ? (IconConfig.GetShipSkinSprite(ship, 0), Tier.Legend, ShipName(ship), () => ItemManager.shipRecommend = ship) : default;

    /// <summary>The next skin of some ship that the player has not completed.</summary>
    static (Picture Picture, Tier Tier, string Name, Action Point) FindSkin()
    {
        var missing = Enumerable.Range(1, skins.Length)
            .Select(static ship => (Ship: ship, Skin: Enumerable.Range(1, skins[ship - 1]).FirstOrDefault(skin => !Inventory.GetUnlockShipSkin(ship, skin))))
            .Where(static found => found.Skin > 0).ToArray();
        if (missing.Length == 0)
            return default;
        var (ship, skin) = missing[Rand.Looks.Range(0, missing.Length)];
        return (IconConfig.GetShipSkinSprite(ship, skin), Tier.Legend, ShipName(ship, skin), () => Sortie.ShowInHangar(ship, skin));
    }

    /// <summary>One that the player can pay.</summary>
    static (Picture Picture, Tier Tier, string Name, Action Point) FindCard()
    {
        var inReach = Enumerable.Range(1, Cards.Count - 1).Where(Cards.CanBuy).ToArray();
        if (inReach.Length == 0)
            return default;
        var card = inReach[Rand.Looks.Range(0, inReach.Length)];
        var look = TalentLook.Of(Cards.TalentOf(card));
        return (Atlas.Load(Icon.PathOf(look.Icon)), (Tier)Cards.Level(card), Text(look.Name), () => ItemManager.cardRecommend = card);
    }

    protected override Element Build() => new PopupFrame("", 560, 600, OnCloseClick)
    {
        new Rays(440).At(0, 70),
        new ItemCell("ship", "", size: 230).At(0, 70).Out(out icon),
        new Label("", 28, Ink.Ice, 480, 40).At(0, -84).Out(out txtContent),
        new Row(20)
        {
            new SideButton(Text("btn_start"), ClickClose, 220, 96).Out(out btnClose),
            new MainButton(Text("btn_upgrade"), ClickUpgrade, 240, 96).Out(out btnUpgrade),
        }.At(0, -196),
    }.Out(out txtName);
}
