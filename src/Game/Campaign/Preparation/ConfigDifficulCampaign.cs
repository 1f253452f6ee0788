/*
 * Keeps one chosen difficulty for the current level and redraws the popup around it. Tiles,
 * buttons, arrow keys and opening go through Choose, which bounds index and calls UpdateUI.
 * ClickStartGame checks progress, stars and energy again on the click, and only then hides the
 * popup and hands over to Start, which pays and loads the battle.
 */
namespace Torvane;

/// <summary>
/// Leads from a victory straight to the level's next star: the player chooses how hard
/// it is to be now, and starts at once, without boosters. The harder ones want stars.
/// </summary>
public partial class ConfigDifficulCampaign : SingletonPopup<ConfigDifficulCampaign>
{
    public Button next, back, startGame;
    public DifficultyTile[] tiles = new DifficultyTile[CampaignDifficulty.Count];
    public PriceTag awardGold, starRequire;

    /// <summary>A <see cref="CampaignDifficulty"/>.</summary>
    public int index;

    /// <summary>All stars of the campaign that the player has.</summary>
    public int coutStar;

    static int Level => GameManager.levelScene;

    static int Passed => DecodeData.Get(GAMESTATE.PASS_CAMPAIGN + Level, 1);

    public static void Show() => Instance.Open();

    public void ClickNext() => Choose(index + 1);

    public void ClickBack() => Choose(index - 1);

    public void Choose(int difficulty)
    {
        index = Math.Clamp(difficulty, 0, CampaignDifficulty.Crazy);
        UpdateUI();
    }

    public void ClickStartGame()
    {
        // A closed tile can still be chosen, so refusals are made here. The first that fits wins:
        // unbeaten difficulties come before missing stars, and stars before energy.
        if (index == CampaignDifficulty.Crazy && Passed <= 1)
            Refuse("msg_pass_hard_mode_first");
        else if (index == 1 && Passed < 1)
            Refuse("msg_pass_medium");
        else if (index > 0 && coutStar < UICustomItem.StarsFor(Level, index))
            Refuse("msg_not_enough_star");
        else if (!EnergyTimeManager.CheckEnoughEnergy(ItemManager.costEnergyCampaign))
            PopupBonusEnergy.Show(ItemManager.costEnergyCampaign);
        else if (IsShowed)
            Hide(Start);

        static void Refuse(string reason) => ToastManager.Show(Text(reason));

        void Start()
        {
            // The map comes back to this level.
            (GAMESTATE.recordlevelPlay, GAMESTATE.scrollLevelFirstTime) = (Level, false);
            Sortie.Renew(Level).difficulty = index;
            BattleFare.Pay(ItemManager.costEnergyCampaign);
            WaitScene.LoadScene("Loading");
        }
    }

    /// <summary>
    /// Both divisions drop the remainder: level 12 gives (12 / 6 + 0) * 10 + 10 = 30 for difficulty
    /// 1, and (12 / 4 + 1) * 10 + 10 = 50 for 2.
    /// </summary>
    public static int StarsFor(int level, int difficulty) => (level / (8 - 2 * difficulty) + difficulty / 2) * 10 + 10;

    protected override void OnEnabled()
    {
        // Must come before Choose, whose UpdateUI compares this count with what each difficulty
        // requires.
        coutStar = ItemManager.GetAllCurrentStar();
        // Difficulties count from 0, so the number beaten is the index of the next; Choose clamps
        // it when all are beaten.
        Choose(Passed);
    }

    protected override void OnFrame()
    {
        // Keys must not change the choice while another popup, such as the energy offer, lies on
        // top.
        if (PopupManager.Instance.Top != this)
            return;
        if (Input.Down(Key.Right))
            ClickNext();
        else if (Input.Down(Key.Left))
            ClickBack();
    }

    void UpdateUI()
    {
        next.Host.SetActive(index < CampaignDifficulty.Crazy);
        back.Host.SetActive(index > 0);
        var passed = Passed;
        // The tile gets the whole requirement, not the shortfall: 20 stars where 30 are needed
        // pass 30. It takes 0 as nothing missing.
        for (var i = 0; i < tiles.Length; i++)
            tiles[i].Show(i, passed, i == index, i > 0 && coutStar < UICustomItem.StarsFor(Level, i) ? UICustomItem.StarsFor(Level, i) : 0);
        awardGold.Set(GameManager.GoldOfLevel(Level, index, isReplay: index < passed));
        var stars = UICustomItem.StarsFor(Level, index);
        starRequire.Host.SetActive(index > 0 && coutStar < stars);
        starRequire.amount.Text = Text("msg_require_star", stars);
    }
}
