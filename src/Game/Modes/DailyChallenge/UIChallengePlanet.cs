/*
 * Sells a flight to a planet of the day, for energy or for a watched video. Show stores the planet
 * in the static field that the base popup reads for its layout, terms and rewards, then opens the
 * popup. Both buttons book a turn and meet in the private Fly, which notes that turn with
 * BattleFare before the inherited Fly pays and loads the battle. TakeTurnBack goes through those
 * notes later and lowers the matching counter.
 */
namespace Torvane;

/// <summary>Prepares a flight to one of the planets of the day.</summary>
public sealed class UIChallengePlanet : ChallengePopup<UIChallengePlanet>
{
    /// <summary>
    /// Two keys keep paid and video turns apart, so that TakeTurnBack lowers the right counter.
    /// </summary>
    const string Turn = "planet", VideoTurn = "planet-video";

    public PriceButton btnPlay;
    public SideButton btnVideo;

    /// <param name="number">The planet's, from 0.</param>
    public static void Show(int number)
    {
        planet = ChallengePlanet.OfDay[number];
        if (!UIDailyChallenge.IsReached(number))
        {
            ToastManager.Show(Text("msg_require_level", planet.FromLevel));
            return;
        }
        if (UIDailyChallenge.HasVideoTurn(number))
            AnalysticManager.VideoPopupShow(PlacementName.DailyChallenge);
        Instance.ShowTerms(0);
        Instance.Prepare();
    }

    /// <summary>Gives the turn of a flight back that the program did not survive.</summary>
    internal static void TakeTurnBack()
    {
        foreach (var (flown, _) in BattleFare.TurnsBack(Turn))
            NewbieEventManager.SetPlayTurnDC(flown, -1);
        foreach (var (watched, _) in BattleFare.TurnsBack(VideoTurn))
            NewbieEventManager.SetVideoTurnDC(watched, -1);
    }

    public void ClickPlay()
    {
        // Asked again at the click, since Interactable is set only while the popup is built.
        if (!UIDailyChallenge.HasTurn(planet.Number))
            return;
        if (!EnergyTimeManager.CheckEnoughEnergy(ItemManager.costEnergyCampaign))
        {
            PopupBonusEnergy.Show(ItemManager.costEnergyCampaign);
            return;
        }
        if (!HasShip())
            return;
        // Turn and energy are booked together in this callback, so a check that fails above costs
        // the player nothing.
        Hide(() =>
        {
            NewbieEventManager.SetPlayTurnDC(planet.Number, 1);
            Fly(Turn, ItemManager.costEnergyCampaign);
        });
    }

    public void ClickVideo()
    {
        if (!UIDailyChallenge.HasVideoTurn(planet.Number) || !HasShip())
            return;
        ItemManager.SetCountClickVideoReward();
        AnalysticManager.VideoPopupClick(PlacementName.DailyChallenge);
        RewardVideo.Play(PlacementName.DailyChallenge, FlyForVideo(planet));
    }

    protected override Element Start()
    {
        btnPlay = new(Text("btn_play"), ClickPlay, 340, 116, "gold");
        btnPlay.Set("energy", ItemManager.costEnergyCampaign, EnergyTimeManager.CheckEnoughEnergy(ItemManager.costEnergyCampaign));
        btnPlay.Interactable = UIDailyChallenge.HasTurn(planet.Number);
        btnVideo = new(Text("btn_play"), ClickVideo, 240, 116, RewardVideo.Sign) { Interactable = UIDailyChallenge.HasVideoTurn(planet.Number) };
        return new Row(16) { btnPlay, btnVideo }.At(0, -420);
    }

    bool HasShip()
    {
        if (Owns(Ship))
            return true;
        // Ship counts from 1, the hangar's index from 0.
        DialogConfirm.Show(Text("msg_you_must_have_ship"), () => ClickUplockShip(Ship - 1), static () => { });
        return false;
    }

    IEnumerator<Wait> FlyForVideo(ChallengePlanet to)
    {
        yield return Wait.Frame;
        AnalysticManager.VideoWatched(PlacementName.DailyChallenge);
        // Show may have chosen another planet during the video, and the inherited Fly reads this
        // field for the ship and the kind.
        planet = to;
        NewbieEventManager.SetVideoTurnDC(to.Number, 1);
        Fly(VideoTurn, 0); // the popup may have gone with its day
    }

    void Fly(string turn, int energy)
    {
        BattleFare.TakeTurn(turn, planet.Number);
        PavoRequestBehaviour.ContributeClanPoint(ClanPointSupply.DailyChallenge, ClanConfig.instance.dccp);
        // With one argument this binds to the inherited Fly, at difficulty 0 and without a token.
        Fly(energy);
    }
}
