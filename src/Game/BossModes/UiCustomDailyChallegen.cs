/*
 * Shows the popup before a daily hunt, where the player picks a difficulty, sees the cost and
 * starts. Show sets the shared planet first, because the keys of saved data and the layout in
 * Start read its type. It then copies the price and the saved difficulty into the fields, and
 * ClickNext(0) fills the controls that Start made. ClickPlay only checks turns, energy and money;
 * the payment waits for Begin, which is handed to Hide.
 */
namespace Torvane;

/// <summary>Prepares a hunt. Its difficulty only says how much energy it takes.</summary>
public sealed class UiCustomDailyChallegen : ChallengePopup<UiCustomDailyChallegen>
{
    const int EnergyOfStep = 5;

    static readonly string[] difficulties = ["btn_medium", "btn_hard", "title_crazy_mode"];

    public PriceButton btnPlay;
    public IconButton btnNextLeft, btnNextRight;
    public Label txtDifficulty, txtMore;

    /// <summary>Nobody has won this hunt yet.</summary>
    public Icon ojLock;

    public int energy, DifficultMode;
    public TypeMonney typeMonney;
    public int value;

    PriceTag price;

    protected override string Title => UiTypeDailyChallenge.NameOf(planet.Type);

    protected override Image Picture => planet.WithPrize(210);

    /// <summary>Whoever lacks it begins with the best one below.</summary>
    protected override int Ship
    {
        // Counts down from the start ship until Owns says yes, so some ship at or below it has to
        // be owned for the loop to end.
        get
        {
            var ship = Rules.startShip;
            while (!Owns(ship))
                ship--;
            return ship;
        }
    }

    static string KeyOfDifficulty => "SelectDifficultMode" + planet.Type;

    /// <param name="price">0 for a free turn.</param>
    public static void Show(TypeChallenge hunt, TypeMonney money, int price)
    {
        planet = ChallengePlanet.Of(hunt);
        var ui = Instance;
        (ui.typeMonney, ui.value, ui.DifficultMode) = (money, price, WKEncryptedData.GetInt(KeyOfDifficulty));
        ui.ClickNext(0);
        ui.Prepare();
    }

    /// <summary>
    /// Money other than gold counts as crystal here, as it does in TellWhatIsMissing and Begin.
    /// </summary>
    internal static bool CanPay(TypeMonney money, int price) => money == TypeMonney.Gold ? GoldInapp.CheckGold(price) : GoldInapp.CheckCrystal(price);

    internal static void TellWhatIsMissing(TypeMonney money, int price)
    {
        if (money == TypeMonney.Gold)
            UIDialogBuyItem.CallShowGoldEnough(price);
        else
            UIDialogBuyItem.ShowNotEnoughCrystal(price);
    }

    /// <param name="next">-1 is easier, 1 harder; 0 shows what is chosen.</param>
    public void ClickNext(int next)
    {
        // The clamp also pulls a saved value back into range: at 2, a step of 1 stays at 2.
        DifficultMode = Math.Clamp(DifficultMode + next, 0, difficulties.Length - 1);
        WKEncryptedData.SetInt(KeyOfDifficulty, DifficultMode);
        // Gives 5, 10 or 15 energy for the modes 0, 1 and 2.
        energy = (DifficultMode + 1) * EnergyOfStep;
        txtDifficulty.Text = Text(difficulties[DifficultMode]);
        btnNextLeft.Host.SetActive(DifficultMode > 0);
        btnNextRight.Host.SetActive(DifficultMode < difficulties.Length - 1);
        // The mark shows while the stored pass is below the choice: a stored 1 hides it at 0 and 1
        // and shows it at 2. ClickPlay does not ask for it.
        ojLock.Host.SetActive(WKEncryptedData.GetInt("PassDifficultDailyChallenge" + planet.Type) < DifficultMode);
        txtMore.Host.SetActive(DifficultMode > 0);
        btnPlay.Set("energy", energy, EnergyTimeManager.CheckEnoughEnergy(energy));
        price.Host.SetActive(value > 0);
        price.icon.Set(typeMonney == TypeMonney.Gold ? "gold" : "crystal");
        price.Set(value);
    }

    public void ClickPlay()
    {
        if (!IsShowed || DailyChallengeManager.Turns(planet.Type) < 1)
            return;
        // Energy is asked for before money, so one dialog opens at a time even if both are short.
        if (!EnergyTimeManager.CheckEnoughEnergy(energy) && !WKDebugSetup.instantChallenge)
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
            new Icon("star-empty", 34).Pin(0.5f, 1).At(0, 22).Out(out ojLock),
            new Label(Text("txt_more_energy"), 19, Ink.Ice, 250, 50, wrap: true).Pin(0.5f, 0).At(0, -54).Out(out txtMore),
        };
        // Stone and Piece hunts hide the choice, but its controls must still be made, for
        // ClickNext writes to them.
        return new Row(14) { choice.Hidden(planet.Type is TypeChallenge.Stone or TypeChallenge.Piece), btnPlay }.At(0, -420);
    }

    /// <summary>The price, the turn and the energy go at once.</summary>
    void Begin()
    {
        var token = WKUtils.NewId_FromRandomLong();
        // A failed payment ends here, before a turn is taken or the flight begins.
        if (typeMonney == TypeMonney.Gold ? !GoldInapp.TryPayGold(value, SpendGold.DailyChallenge) : !GoldInapp.TryPayCrystal(value, SpendCrystal.DailyChallenge, token, TransactionSource.DailyChalenge))
            return;
        DailyChallengeManager.TakeTurn(planet.Type);
        WayBack.Over(UIDailyChallenge.ShowHunts);
        // The next popup for this hunt opens at the easiest mode.
        WKEncryptedData.SetInt(KeyOfDifficulty, 0);
        UpdateProfileBehaviour.OnClaimDailyChallenge(planet.Type, ItemManager.DificultMode, 0, token);
        Fly(energy, token);
    }
}
