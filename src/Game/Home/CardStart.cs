namespace Torvane;

/// <summary>
/// The way to the offers on the home screen, and the ship on it. Offers bring their cards along; here are those of the gathered gold and of the videos.
/// </summary>
public partial class CardStart : Component
{
    const int FirstVideoLevel = 9;

    public static CardStart instance;

    public WKCanvasSpaceship shipContainer;
    public OfferCard offers;

    /// <summary>Shows the ship that the player likes best.</summary>
    public void CheckFavouriteShip()
    {
        var (ship, skin) = (WKEncryptedData.GetInt(GAMESTATE.SELECT_FAVOURITE_SHIP), WKEncryptedData.GetInt(GAMESTATE.SELECT_FAVOURITE_SKIN));
        if (ship == 0)
            (ship, skin) = (1, 0);
        shipContainer.Show(ship, skin, new(0, -1));
        shipContainer.SetWing(Math.Max(1, ItemManager.GetSuperWingEquip(ship) + 1), true);
    }

    public void ClickFavouriteShip() => HomeController.Instance.ClickUpgrade();

    [Card(Shelf.Offers, 10)]
    static PlaceCard OfflineGoldCard() => !OfflineGold.IsOffered ? null : new("title_offline_gold", static () => instance.ClickOfflineGold())
    {
        Icon = "gold", Palette = "card-gold", Line = static () => "+" + Grouped(OfflineGold.goldOff),
        Picture = static () => new Pile("gold", 4, 130), Sign = static () => 1,
    };

    [Card(Shelf.Offers, 40)]
    static PlaceCard VideoCard() => ItemManager.PlayerLevel < FirstVideoLevel || UIVideoRecord.Waiting == 0 ? null : new("btn_videos", UIVideoRecord.Show)
    {
        Icon = "video", Palette = "card-teal", Picture = static () => new Icon("video", 150), Sign = static () => -1,
    };

    /// <summary>What has just gone into the piggy bank flies to the offers, among which it stands.</summary>
    public void ShowPiggyGain(PackItem[] gained)
    {
        const float Seen = 1.5f, Flight = 0.5f, Size = 72;
        if (gained.Length == 0)
            return;
        var row = new Row(14) { UIPiggyBank.Pig(96) };
        foreach (var item in gained)
            row.Add(new Column(-10) { new Icon("gift", Size) { Picture = RewardLook.Of(item.Kind).Icon }, new Label($"+{item.Amount}", 26) { Outline = 3 } });
        Host.Add(row.At(0, 400));
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_DAILY_SUCCESS);
        row.Transform.LocalScale = default;
        row.Transform.ScaleTo(1, 0.3f).With(Ease.OutBack);
        row.Transform.MoveTo(offers.Transform.Position, Flight).Delay(Seen).With(Ease.InQuad).Then(() => row.Host.Destroy());
        row.Transform.ScaleTo(0.2f, Flight).Delay(Seen).With(Ease.InQuad);
    }

    public void ClickOfflineGold() => UIOfflineReward.Show(offers.Refresh);

    protected override void OnWake()
    {
        instance = this;
        CheckFavouriteShip();
        Log.Info("MIN OFFLINE:" + OfflineGold.minOffline);
        Log.Info("GOLD OFFLINE:" + OfflineGold.goldOff);
        Every(1, 1, offers.Refresh);
    }
}
