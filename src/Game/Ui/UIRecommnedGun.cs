/*
 * Show runs the finder for the asked kind, and each finder returns a picture, a tier, a name and
 * an action, Point, which is null when there is nothing to recommend. In that case the campaign
 * starts without this popup. Otherwise the popup opens and keeps Point until the player chooses:
 * ClickUpgrade runs it and loads the Card or Upgrade scene, while ClickClose clears the
 * recommended ship and may start the level.
 */
namespace Torvane;

/// <summary>Shows a player who is about to start a level what would help him there. He goes for it, or starts all the same.</summary>
public partial class UIRecommnedGun : SingletonPopup<UIRecommnedGun>
{
    const int HighestCardToImprove = 3;

    /// <summary>The skins of each ship that can be recommended, from ship 1 on.</summary>
    static readonly int[] skins = [3, 2, 1, 2, 2, 2, 2, 2, 1, 0];

    /// <summary>Where the levels of the cards are stored, and at which they begin.</summary>
    static readonly (string Key, int First)[] cards =
    [
        (GAMESTATE.CARD_SHEILD_TIME, 0), (GAMESTATE.CARD_SUPER_TIME, 1), (GAMESTATE.CARD_DAMAGE, 0), (GAMESTATE.CARD_POWER, 0), (GAMESTATE.CARD_SLOW_BULLET, 0),
        (GAMESTATE.CARD_SLOW_ENEMY, 0), (GAMESTATE.CARD_BOMB_DAME, 0), (GAMESTATE.CARD_DRONE_TIME, 0), (GAMESTATE.CARD_QUEST_DROP, 0), (GAMESTATE.CARD_LUCKY_SHIP, 0),
    ];

    public Label txtName, txtContent;
    public ItemCell icon;
    public Button btnUpgrade, btnClose;
    public TypeRecommend typeRecommend;

    /// <summary>Tells the next screen what to open on.</summary>
    Action point;

    /// <summary>
    /// Any type but SKIN and CARD means a ship, which must already be in ItemManager.shipRecommend
    /// before the call.
    /// </summary>
    public static void Show(TypeRecommend type)
    {
        var found = type switch
        {
            TypeRecommend.SKIN => FindSkin(),
            TypeRecommend.CARD => FindCard(),
            _ => FindShip(ItemManager.shipRecommend),
        };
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
        // Runs before the scene is loaded, so the chosen skin or card is already in ItemManager
        // when the next screen starts.
        point();
        (ItemManager.isBackSelectLV, ItemManager.levelShowRecommend) = (true, GameManager.levelScene);
        var scene = typeRecommend == TypeRecommend.CARD ? "Card" : "Upgrade";
        Hide(() =>
        {
            // Where a UICustomItem exists and the recommendation did not come first, that popup is
            // hidden before its callback loads the scene.
            if (!ItemManager.isRecommendShowFirst && UICustomItem.hasInstance)
                UICustomItem.Instance.Hide(Go);
            else
                Go();
        });

        void Go() => WaitScene.LoadScene(scene);
    }

    /// <summary>Starts the level all the same.</summary>
    public void ClickClose() => Hide(static () =>
    {
        ItemManager.shipRecommend = 0;
        if (!ItemManager.checkDrop && UICustomItem.hasInstance)
            UICustomItem.Instance.PlayCampaign();
    });

    /// <summary>
    /// The ship is already in shipRecommend, so Point has nothing to store. It still must not be
    /// null, because Show takes null for nothing found.
    /// </summary>
    static (Picture Picture, Tier Tier, string Name, Action Point) FindShip(int ship) =>
        ShipStage.HasLook(ship) ? (IconConfig.GetShipSkinSprite(ship, 0), Tier.Legend, ShipName(ship), static () => { }) : default;

    /// <summary>The next skin of some ship that the player has not completed.</summary>
    static (Picture Picture, Tier Tier, string Name, Action Point) FindSkin()
    {
        // Takes the lowest missing skin of each ship that has a look. Skins count from 1, so a 0
        // from FirstOrDefault means a complete ship and is filtered out. Ship 1 has 3 skins: with
        // 1 and 2 unlocked it yields 3. Ship 10 has none and never appears.
        var missing = Enumerable.Range(1, skins.Length).Where(ShipStage.HasLook)
            .Select(static ship => (Ship: ship, Skin: Enumerable.Range(1, skins[ship - 1]).FirstOrDefault(skin => !Inventory.GetUnlockShipSkin(ship, skin))))
            .Where(static found => found.Skin > 0).ToArray();
        if (missing.Length == 0)
            return default;
        var (ship, skin) = missing[Rand.Looks.Range(0, missing.Length)];
        return (IconConfig.GetShipSkinSprite(ship, skin), Tier.Legend, ShipName(ship, skin), () => (ItemManager.shipTryNow, ItemManager.skinTryNow) = (ship, skin));
    }

    static (Picture Picture, Tier Tier, string Name, Action Point) FindCard()
    {
        var low = Enumerable.Range(0, cards.Length).Where(static card => LevelOf(card) <= HighestCardToImprove).ToArray();
        if (low.Length == 0)
            return default;
        var card = low[Rand.Looks.Range(0, low.Length)];
        // Picture names count from 1, but cardRecommend keeps the index from 0: index 2 shows
        // turn3 and stores 2. The card's level, at most 3 here, serves as the tier.
        return (Atlas.Load("ui/icons/card", $"turn{card + 1}"), (Tier)LevelOf(card), Text("title_unlock"), () => ItemManager.cardRecommend = card);

        static int LevelOf(int card) => DecodeData.Get(cards[card].Key, cards[card].First);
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
