/*
 * Shows one open hunt as a card with its prizes, the turns left and the cost of the next flight.
 * The constructor builds the parts and ActiveChallenge fills them from DailyChallengeManager,
 * which keeps the counts. From there Play opens the popup that prepares the flight, while
 * PlayByAds first has a video pay for it.
 */
namespace Torvane;

/// <summary>A hunt that is open today: what it is for, how often it can be flown, and what the next flight costs.</summary>
public sealed class UiTypeDailyChallenge : Element
{
    const float PlateWidth = 176, PlateHeight = 60;

    public TypeChallenge typeChallenge;
    public PictureCard btnPlay;

    /// <summary>Sees a video in place of the price; where there is one.</summary>
    public SideButton btnPlayByAds;

    public Well ojPrice;
    public PriceTag txtPrice;

    UiTypeDailyChallenge() { }

    public UiTypeDailyChallenge(TypeChallenge hunt, float height) : base("Hunt", PictureCard.Whole, height)
    {
        typeChallenge = hunt;
        var planet = ChallengePlanet.Of(hunt);
        Add(new PictureCard(Text(NameOf(hunt)), "", planet.WithPrize(height * 0.78f), Play, planet.Palette, PictureCard.Whole, height).Out(out btnPlay));
        btnPlay.Add(planet.Prizes().Pin(0, 1).At(20, -22));
        btnPlay.Add(new Well(PlateWidth, PlateHeight) { new PriceTag("gold", "", 30).Out(out txtPrice) }.Pin(1, 0).At(-16, 16).Out(out ojPrice));
        // For the other hunts btnPlayByAds stays null, which is why ActiveChallenge returns early
        // on null.
        if (hunt is TypeChallenge.Gold or TypeChallenge.Crystal)
            btnPlay.Add(new SideButton(Text("btn_free"), PlayByAds, PlateWidth, PlateHeight, RewardVideo.Sign).Pin(1, 0).At(-28 - PlateWidth, 16).Out(out btnPlayByAds));
        ActiveChallenge();
    }

    /// <summary>The key of its name.</summary>
    public static string NameOf(TypeChallenge hunt) => hunt switch
    {
        TypeChallenge.Gold => "title_daily_gold",
        TypeChallenge.Crystal => "title_daily_crystal",
        TypeChallenge.Ticket => "title_daily_ticket",
        TypeChallenge.Stone => "title_daily_stone",
        _ => "title_daily_piece",
    };

    /// <summary>Shows what the next flight costs, if there is one.</summary>
    public void ActiveChallenge()
    {
        var (turns, isFree, (money, price)) = (DailyChallengeManager.Turns(typeChallenge),
            DailyChallengeManager.IsFree(typeChallenge), DailyChallengeManager.PriceOf(typeChallenge));
        btnPlay.line.Text = Text("txt_flights_left", turns);
        btnPlay.badge.Count = isFree ? -1 : 0;
        btnPlay.Interactable = turns > 0;
        btnPlay.face.Tint = Color.White.Fade(turns > 0 ? 1 : 0.6f);
        ojPrice.Host.SetActive(turns > 0);
        // Energy it always takes.
        var energy = UiCustomDailyChallegen.EnergyOf(UiCustomDailyChallegen.ChosenOf(typeChallenge));
        // A free flight shows its energy, a paid one only its money. A gold hunt with both turns
        // left shows 5 energy at the easiest difficulty; after that flight it shows 2 crystals.
        txtPrice.Set(isFree ? "energy" : money == TypeMonney.Gold ? "gold" : "crystal", isFree ? energy : price);
        if (btnPlayByAds == null)
            return;
        btnPlayByAds.Host.SetActive(turns > 0 && !isFree);
        if (btnPlayByAds.Host.ActiveSelf)
            AnalysticManager.VideoPopupShow(PlacementName.DailyChallenge);
    }

    /// <summary>Also who cannot pay sees what there is to win.</summary>
    public void Play()
    {
        // Asked anew at each press, so the popup gets the price as it stands now and not the one
        // last drawn.
        var (money, price) = DailyChallengeManager.PriceOf(typeChallenge);
        UiCustomDailyChallegen.Show(typeChallenge, money, price);
    }

    public void PlayByAds()
    {
        AnalysticManager.VideoPopupClick(PlacementName.DailyChallenge);
        RewardVideo.Play(PlacementName.DailyChallenge, PayByVideo(typeChallenge));
    }

    /// <summary>
    /// An iterator, so none of this runs until it is stepped through. It is static and gets the
    /// hunt passed in, and so needs nothing from the card that began it.
    /// </summary>
    static IEnumerator<Wait> PayByVideo(TypeChallenge hunt)
    {
        yield return Wait.Frame;
        AnalysticManager.VideoWatched(PlacementName.DailyChallenge);
        // Stored before the popup opens, so closing that without flying loses nothing: IsFree
        // stays true until the turn is taken or a new day begins.
        DailyChallengeManager.Pay(hunt);
        UIDailyChallenge.ShowHunts();
        UiCustomDailyChallegen.Show(hunt, TypeMonney.Gold, 0);
    }
}
