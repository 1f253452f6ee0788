namespace Torvane;

/// <summary>
/// The talents: a wheel of twelve with the power-up in its hub. A light runs
/// round and stops at the one that was learned; another press on the button
/// ends it at once, so that ten talents are ten times two presses in one place.
/// </summary>
public partial class TalentManager : Component, IFollowsPlayer
{
    public const string Scene = "Card", TabName = "tab_talents";
    const int FirstTalentLevel = 9, FirstTechLevel = 50, Rounds = 3;

    public static TalentManager instance;

    /// <summary>By their number; the last one is the power-up.</summary>
    public UITalentItem[] talentItem = new UITalentItem[SyncDataUtil.MAX_TALENT];

    /// <summary>A talent is being drawn, though it is learned already.</summary>
    public bool isSelecting;

    /// <summary>The talent that is told about.</summary>
    public TalentID currentSelect;

    bool isSkipSpin;

    [Tab(Place.Hangar, 60)]
    static PlaceTab Tab() => new("talent", TabName)
    {
        Scene = Scene, FromLevel = FirstTalentLevel, Sign = static () => Talents.CanLearn || Talents.CanRaisePower || Cards.CanBuyAny || CanResearch ? -1 : 0,
    };

    public static bool IsOpen => ItemManager.PlayerLevel >= FirstTalentLevel;

    static bool CanResearch => ItemManager.PlayerLevel >= FirstTechLevel && TechManager.CheckUpgradableTech().Any();

    void IFollowsPlayer.Refresh()
    {
        if (!isSelecting)
            ShowWheel();
    }

    protected override void OnWake() => instance = this;

    protected override void OnBegin()
    {
        ShowWheel();
        Select((TalentID)Rand.Looks.Range(0, Talents.OnWheel));
        if (ItemManager.cardRecommend != 0)
            ClickShowCard();
        if (!ItemManager.isTutorial)
            Stored.Once("FirstShowTalent", UIHelpTalent.Show);
    }

    /// <summary>The back key leads from cards and tech to the wheel, unless a popup lies over them. While a talent is drawn it does nothing.</summary>
    public bool GoBack()
    {
        if (isSelecting)
            return true;
        if (pageTalents.Host.Active || ZELPlugins.PopupManager.Instance.Top != null)
            return false;
        Turn(pageTalents);
        return true;
    }

    public void ClickUpgrade()
    {
        if (isSelecting)
            isSkipSpin = true;
        else if (Talents.Learned >= Talents.Limit)
            DialogConfirm.Show(Text("txt_require_exp_lv", Talents.Learned + 1));
        else if (!GoldInapp.CheckGold(Talents.Price))
            UIDialogBuyItem.CallShowGoldEnough(Talents.Price);
        else if (Talents.Learn() is { } talent)
            Run(Spin(talent));
    }

    public void ClickSelectTalent(TalentID talent)
    {
        if (isSelecting)
            return;
        Select(talent);
        talentItem[(int)talent].Active();
        if (talent == TalentID.POWER_UP && Talents.Power < Talents.TopPower)
            UITalentPowerUp.Show();
    }

    public void ClickShowCard() => Turn(CardManager.instance);

    public void ClickTech() => Turn(UITech.instance);

    /// <summary>The power-up has grown.</summary>
    public void ShowPower() => ShowResult(TalentID.POWER_UP);

    void Turn(Element page)
    {
        if (isSelecting)
            return;
        foreach (var other in new Element[] { pageTalents, CardManager.instance, UITech.instance })
            other.Host.SetActive(other == page);
        if (page == pageTalents)
            ShowWheel();
    }

    /// <summary>Cards lift talents, too.</summary>
    void ShowWheel()
    {
        foreach (var item in talentItem)
            item.Show();
        Refresh();
    }

    void Select(TalentID talent)
    {
        talentItem[(int)currentSelect].Lit = false;
        currentSelect = talent;
        talentItem[(int)talent].Lit = true;
        Refresh();
    }

    /// <summary>Three rounds, first faster and then slower, and on to the talent.</summary>
    IEnumerator<Wait> Spin(TalentID talent)
    {
        (isSelecting, isSkipSpin, main.TakesHaste) = (true, false, true);
        cards.Interactable = tech.Interactable = false;
        talentItem[(int)currentSelect].Lit = false;
        main.Text = Text("btn_skip_spin");
        main.ShowNoPrice("?"); // it is paid
        var last = Rounds * Talents.OnWheel + (int)talent;
        for (var step = 0; step <= last && !isSkipSpin; step++)
        {
            var item = talentItem[step % Talents.OnWheel];
            item.Lit = true;
            SoundManager.instance.PlaySoundUI("Warning Tick", false, true);
            yield return Wait.Real(step switch { <= 12 => 0.07f, <= 24 => 0.045f, <= 36 => 0.03f, _ => 0.1f });
            item.Lit = false;
        }
        isSelecting = main.TakesHaste = false;
        cards.Interactable = tech.Interactable = true;
        ShowResult(talent);
    }

    void ShowResult(TalentID talent)
    {
        var (item, look, level) = (talentItem[(int)talent], TalentLook.Of(talent), ItemManager.GetTalentLevel(talent));
        item.Show();
        Select(talent);
        SoundManager.instance.PlaySoundUI("Level Up");
        item.Transform.PunchScale(0.3f, 0.6f, 5).Unscaled();
        Shine(Text(() => $"{look.Worth(level - 1)} > {look.Worth(level)}".TrimStart('–', ' ', '>')));
    }
}
