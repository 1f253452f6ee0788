/*
 * Lets the player choose the difficulty of one hunt, then checks and takes its cost and starts the
 * flight. Show sets the shared planet, the price and the saved difficulty, and ClickNext fills the
 * controls from them. ClickPlay only checks and explains what is missing; Begin pays, takes the
 * turn and flies. Two stored numbers for each hunt carry the progress: the difficulty last chosen
 * and the hardest one opened, which Open raises.
 */
namespace Torvane;

/// <summary>Prepares a hunt. A harder one takes more energy and gives more; it opens once the one before is won.</summary>
public sealed class UiCustomDailyChallegen : ChallengePopup<UiCustomDailyChallegen>
{
    const int EnergyOfStep = 5;

    public PriceButton btnPlay;
    public IconButton btnNextLeft, btnNextRight;
    public Label txtDifficulty;

    /// <summary>Says what has to be won first.</summary>
    public Label ojLock;

    public int energy, DifficultMode;
    public TypeMonney typeMonney;
    public int value;

    PriceTag price;

    protected override string Title => UiTypeDailyChallenge.NameOf(planet.Type);

    protected override Image Picture => planet.WithPrize(190);

    /// <summary>Whoever lacks it begins with the best one below.</summary>
    protected override int Ship
    {
        get
        {
            // Steps down from the ship that the rules name to the first one owned: with 7 named
            // and 5 the next owned below, it answers 5. Only an owned ship ends the loop, so there
            // must be one at or below the start.
            var ship = Rules.startShip;
            while (!Owns(ship))
                ship--;
            return ship;
        }
    }

    /// <summary>
    /// The stored number is itself the hardest open difficulty: 1 opens 0 and 1, and 2 is locked.
    /// </summary>
    bool IsLocked => DifficultMode > HardestOf(planet.Type);

    /// <param name="price">0 for a free turn.</param>
    public static void Show(TypeChallenge hunt, TypeMonney money, int price)
    {
        // Comes before ClickNext, which reads and saves the difficulty under the key of this
        // planet's hunt.
        planet = ChallengePlanet.Of(hunt);
        var ui = Instance;
        (ui.typeMonney, ui.value, ui.DifficultMode) = (money, price, ChosenOf(hunt));
        // A step of 0 changes no difficulty but brings all labels, buttons and costs in line with
        // the values just set.
        ui.ClickNext(0);
        ui.Prepare();
    }

    /// <summary>Opens a difficulty to whoever has won the one before. Answers whether there is one, and it was closed.</summary>
    internal static bool Open(TypeChallenge hunt, int difficulty)
    {
        // The number only rises, so winning an easier difficulty again neither closes a harder one
        // nor reports it as newly opened.
        if (WKEncryptedData.GetInt(KeyOfPassed(hunt)) >= difficulty)
            return false;
        WKEncryptedData.SetInt(KeyOfPassed(hunt), difficulty);
        return HasChoice(hunt) && difficulty <= CampaignDifficulty.Crazy;
    }

    [Tests("Hunts")]
    static (string, Action)[] Tests() =>
        [("Open all difficulties", static () => Array.ForEach(Enum.GetValues<TypeChallenge>(), static hunt => Open(hunt, CampaignDifficulty.Crazy)))];

    static bool CanPay(TypeMonney money, int price) => money == TypeMonney.Gold ? GoldInapp.CheckGold(price) : GoldInapp.CheckCrystal(price);

    static void TellWhatIsMissing(TypeMonney money, int price)
    {
        if (money == TypeMonney.Gold)
            UIDialogBuyItem.CallShowGoldEnough(price);
        else
            UIDialogBuyItem.ShowNotEnoughCrystal(price);
    }

    /// <param name="next">-1 is easier, 1 harder; 0 shows what is chosen.</param>
    public void ClickNext(int next)
    {
        DifficultMode = Math.Clamp(DifficultMode + next, 0, CampaignDifficulty.Crazy);
        // A locked difficulty can be looked at and is saved too. ChosenOf lowers it when the popup
        // is next shown: with 2 saved and only 1 open, it begins at 1.
        WKEncryptedData.SetInt(KeyOfDifficulty(planet.Type), DifficultMode);
        energy = EnergyOf(DifficultMode);
        txtDifficulty.Text = DifficultyTile.NameOf(DifficultMode);
        btnNextLeft.Host.SetActive(DifficultMode > 0);
        btnNextRight.Host.SetActive(DifficultMode < CampaignDifficulty.Crazy);
        ojLock.Host.SetActive(IsLocked);
        ojLock.Text = WhyLocked();
        ShowTerms(DifficultMode);
        btnPlay.IsClosed = IsLocked;
        btnPlay.Set("energy", energy, EnergyTimeManager.CheckEnoughEnergy(energy));
        price.Host.SetActive(value > 0);
        price.Set(typeMonney == TypeMonney.Gold ? "gold" : "crystal", value);
    }

    public void ClickPlay()
    {
        // TakeTurn stops at zero but refuses nothing, so a hunt without turns has to be turned
        // away here.
        if (!IsShowed || DailyChallengeManager.Turns(planet.Type) < 1)
            return;
        // Only the first obstacle is told: the lock, then energy, then money. The debug switch
        // skips the energy check alone.
        if (IsLocked)
            ToastManager.Show(WhyLocked());
        else if (!EnergyTimeManager.CheckEnoughEnergy(energy) && !WKDebugSetup.instantChallenge)
            PopupBonusEnergy.Show(energy);
        else if (!CanPay(typeMonney, value))
            TellWhatIsMissing(typeMonney, value);
        else
        {
            ItemManager.BlockRecieptNot();
            Hide(Begin);
        }
    }

    protected override Element Start()
    {
        btnPlay = new(Text("btn_play"), ClickPlay, 340, 116, "gold");
        btnPlay.costs.Add(new PriceTag("gold", "", 29).Out(out price));
        var choice = new Well(246, 72)
        {
            new IconButton("back", () => ClickNext(-1), 50).At(-92, 0).Out(out btnNextLeft),
            new Label("", 25, width: 126, height: 40).Out(out txtDifficulty),
            new IconButton("next", () => ClickNext(1), 50).At(92, 0).Out(out btnNextRight),
            new Label("", 19, Ink.Danger, 250, 50, wrap: true).Pin(0.5f, 0).At(0, -54).Out(out ojLock),
        };
        return new Row(14) { choice.Hidden(!HasChoice(planet.Type)), btnPlay }.At(0, -420);
    }

    /// <summary>The difficulty that the popup opens with.</summary>
    internal static int ChosenOf(TypeChallenge hunt) => Math.Min(WKEncryptedData.GetInt(KeyOfDifficulty(hunt)), HardestOf(hunt));

    /// <summary>
    /// Difficulty counts from 0, so the easiest takes 5 energy and difficulty 2 takes 15. The card
    /// in the list uses this too, so both show the same amount.
    /// </summary>
    internal static int EnergyOf(int difficulty) => (difficulty + 1) * EnergyOfStep;

    /// <summary>The hardest one that is open.</summary>
    static int HardestOf(TypeChallenge hunt) => Math.Min(WKEncryptedData.GetInt(KeyOfPassed(hunt)), CampaignDifficulty.Crazy);

    static string KeyOfDifficulty(TypeChallenge hunt) => "SelectDifficultMode" + hunt;

    static string KeyOfPassed(TypeChallenge hunt) => "PassDifficultDailyChallenge" + hunt;

    /// <summary>What makes ships strong is hunted in one way only.</summary>
    static bool HasChoice(TypeChallenge hunt) => hunt is not (TypeChallenge.Stone or TypeChallenge.Piece);

    /// <summary>
    /// ClickNext asks for this text even at difficulty 0, where nothing lies below and the label is
    /// hidden; the lower bound keeps the name valid.
    /// </summary>
    string WhyLocked() => Text("txt_win_first", DifficultyTile.NameOf(Math.Max(0, DifficultMode - 1)));

    /// <summary>The price, the turn and the energy go at once.</summary>
    void Begin()
    {
        // One token goes to the crystal payment, the claim and the flight, so that all three carry
        // the same mark.
        var token = WKUtils.NewId_FromRandomLong();
        if (typeMonney == TypeMonney.Gold
            ? !GoldInapp.TryPayGold(value, SpendGold.DailyChallenge)
            : !GoldInapp.TryPayCrystal(value, SpendCrystal.DailyChallenge, token, TransactionSource.DailyChalenge))
            return;
        // Reached only once the payment has succeeded; a failed one returns before a turn is taken
        // or a flight begins.
        DailyChallengeManager.TakeTurn(planet.Type, typeMonney == TypeMonney.Gold ? TypeRewardAll.GOLD : TypeRewardAll.CRYSTAL, value);
        WayBack.Over(UIDailyChallenge.ShowHunts);
        UpdateProfileBehaviour.OnClaimDailyChallenge(planet.Type, DifficultMode, 0, token);
        Fly(energy, DifficultMode, token);
        ItemManager.Challenge.isHunt = true;
    }
}
