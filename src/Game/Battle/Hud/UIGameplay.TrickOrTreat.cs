/*
 * Lets a battle ask for candies and play a trick on who does not pay. StartTrickOrTreat adds the
 * sheet and hooks Come to the wave event; Come may roll for an offer, and AskForCandies sets the
 * price and starts CountToTrick. The offer ends with a click on one of its two buttons, or with
 * the countdown, which counts as a trick. Both answers go through EndOffer first, so one offer
 * gets one answer. Pick-ups and payments share totalCandy, which UpdateTotalEventCoin changes and
 * shows.
 */
namespace Torvane;

/// <summary>
/// The nights around Halloween, and all year for a ship in its Halloween costume: enemies drop candies, and now and then somebody asks for some of them.
/// Who does not pay in time is played a trick.
/// </summary>
public partial class UIGameplay
{
    const int OfferChance = 25, Tricks = 3;

    static readonly Vector2 posSpawn = new(0, 10);

    public SceneObject trickOrTreat;
    public Label txtTotalCandy, txtCandyNeed, txtCountTrick;
    public BoosterButton btnTreat, btnTrick;
    public int totalCandy, numCandyNeed;

    Routine countdownOfTrick;

    /// <summary>Asks for candies, or does not.</summary>
    public void ShowTrickOrTreat()
    {
        Log.Info("SHOW TRICK");
        if (Rand.Range(0, 100) < OfferChance)
            AskForCandies();
    }

    public void ClickTrick()
    {
        if (!EndOffer())
            return;
        SoundManager.instance.PlaySoundUI("Boss Laugh");
        var trick = Rand.Range(1, Tricks + 1);
        // The first effect has no number in its name: a roll of 1 gives "HeroEnemyMouth", a roll
        // of 3 "HeroEnemyMouth3".
        BulletController.SpawnImpact("HeroEnemyMouth" + (trick == 1 ? "" : trick), posSpawn, 0, ImpactType.BulletImpact, false, 1);
    }

    public void ClickTreat()
    {
        if (!EndOffer())
            return;
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_COIN);
        UpdateTotalEventCoin(-numCandyNeed);
    }

    /// <summary>Adds what was picked up, or pays.</summary>
    public void UpdateTotalEventCoin(int coins)
    {
        totalCandy += coins;
        // The count goes on without a label, as the sheet is built only where StartTrickOrTreat
        // gets past its checks.
        if (txtTotalCandy != null)
            txtTotalCandy.Text = "x" + totalCandy;
    }

    internal void AskForCandies()
    {
        // A wave that comes during an offer must not change its price or start a second countdown.
        if (IsShown(trickOrTreat))
            return;
        // The division drops the remainder: with 10 candies the price starts at 3 and, the upper
        // bound being left out, ends at 10. With none it is 0.
        numCandyNeed = Rand.Range(totalCandy / 3, totalCandy + 1);
        txtCandyNeed.Text = "x" + numCandyNeed;
        trickOrTreat.SetActive(true);
        SoundManager.instance.PlaySoundUI("Boss Intro");
        countdownOfTrick = Run(CountToTrick());
    }

    static bool IsTrickSeason
    {
        get
        {
            var (month, day) = (TimeFromToGoogle.Now.Month, TimeFromToGoogle.Now.Day);
            var ship = ItemManager.startShip + 1;
            // From 24 October to 2 November, both included. A costume being tried on goes before
            // the one in use; 0 means that none is tried.
            return month == 10 && day >= 24 || month == 11 && day <= 2
                || (ItemManager.costumeTryNow.Costume != 0 ? ItemManager.costumeTryNow.Costume : ItemManager.GetShipCostumeUsing(ship)) == (int)ShipCostume.HALLOWEEN;
        }
    }

    void StartTrickOrTreat()
    {
        if (!GameManager.Instance.Mode.IsLevel || GameContext.Instance.isTutorial || !IsTrickSeason)
            return;
        var offer = TrickOrTreat().Host;
        Host.Add(offer);
        offer.Transform.SiblingIndex = bgDark.Transform.SiblingIndex; // under the results
        UpdateTotalEventCoin(0);
        // OnDestroyed takes Come off again; otherwise the event would go on calling a screen that
        // is gone.
        LevelManager.OnSpawnNextWave += Come;
    }

    /// <summary>Not before there was anything to pick up.</summary>
    void Come()
    {
        if (LevelManager.GetWaveIndex() > 0)
            ShowTrickOrTreat();
    }

    /// <summary>The battle goes on meanwhile, so there are keys for both answers.</summary>
    Sheet TrickOrTreat() => new("Trick or treat")
    {
        new Row(8, 160, 48, Align.Right) { new Icon("candy", 44), new Label("x0", 28) { Outline = 3 }.Out(out txtTotalCandy) }.Pin(1, 0).At(-20, 92),
        new Image("ui/well", 500, 118)
        {
            new Image("traps/pumpkin", 100, 95).Breathing(0.06f).At(-190, 4),
            new Label("", 46) { Outline = 4 }.At(-190, -8).Out(out txtCountTrick),
            new Label(Text("title_trick_or_treat"), 22, Ink.Gold, 196, 62, wrap: true) { Outline = 2 }.At(-38, 20),
            new Row(6) { new Icon("candy", 30), new Label("", 24).Out(out txtCandyNeed) }.At(-38, -34),
            new BoosterButton("candy", Ink.Gold, Key.T, 84, ClickTreat).WithKey().At(104, 8).Out(out btnTreat),
            new BoosterButton("skull", Ink.Danger, Key.R, 84, ClickTrick).WithKey().At(198, 8).Out(out btnTrick),
        }.Pin(0.5f, 1).At(0, -122).Hidden().Out(out trickOrTreat),
    };

    /// <summary>
    /// The 5 stays for 1.5 seconds and 4 to 1 for a second each, so there are 5.5 seconds to
    /// answer.
    /// </summary>
    IEnumerator<Wait> CountToTrick()
    {
        const int From = 5;
        const float First = 1.5f;
        for (var left = From; left > 0; left--)
        {
            txtCountTrick.Text = $"{left}";
            txtCountTrick.Transform.PunchScale(0.3f, 0.3f, 4);
            SoundManager.instance.PlaySoundUI("Countdown", isOneShot: true);
            yield return left == From ? First : 1;
        }
        ClickTrick();
    }

    /// <summary>False where it is over already.</summary>
    bool EndOffer()
    {
        if (!IsShown(trickOrTreat))
            return false;
        // A countdown left running after a payment could end a later offer too early.
        Halt(countdownOfTrick);
        trickOrTreat.SetActive(false);
        return true;
    }
}
