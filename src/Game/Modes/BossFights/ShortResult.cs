namespace Torvane;

/// <summary>
/// A result in a few words, for battles that have no stars of the campaign. What it gives it settles itself, once and in the frame in which it comes, so that
/// whoever quits there has all of it.
/// </summary>
public abstract class ShortResult : Component
{
    const string Defeat = "popup_defeat";
    const float WaysCome = 1, Width = 620, Inner = 560, RewardSize = 118, RewardGap = 18, OnHeight = -432, AsideHeight = -546;

    public bool isWin;

    /// <summary>The player has never been this good, which counts for more than how the battle ended.</summary>
    protected bool isRecord;

    /// <summary>The ways on, which come a moment later.</summary>
    public SceneObject ui;

    public PopupFrame frame;
    public Label txtHead, txtBelow, txtTime;
    public SceneObject picture, confetti;
    public Row rewards;
    public MainButton btnOn;
    public SideButton btnAgain, btnHome;

    readonly Dictionary<TypeRewardAll, (ItemCell Cell, int Amount)> shown = [];

    bool isSettled;

    protected static UIGameplay Screen => UIGameplay.instance;

    bool IsPraised => isWin || isRecord;

    /// <summary>The key of what stands on top.</summary>
    protected virtual string Title => isRecord ? "txt_new_record" : isWin ? "popup_victory" : Defeat;

    /// <summary>The battle can be fought again from here.</summary>
    protected virtual bool CanRepeat => true;

    /// <summary>Where it leads otherwise, and its icon.</summary>
    protected virtual (string Name, string Icon) Home => ("btn_home", "home");

    /// <summary>That of a victory and that of a defeat.</summary>
    public static void AddBoth<T>(UIGameplay screen) where T : ShortResult, new() =>
        (screen.dialogWin, screen.dialogLose) = (Add<T>(screen, isWin: true), Add<T>(screen));

    public static SceneObject Add<T>(UIGameplay screen, bool isWin = false) where T : ShortResult, new()
    {
        var result = new T { isWin = isWin };
        var sheet = new Sheet(typeof(T).Name)
        {
            result,
            new PopupFrame("", Width, 560)
            {
                new Label("", 40, width: Inner, height: 52).At(0, 190).Out(out result.txtHead),
                new Label("", 26, Ink.Ice, Inner, 36).At(0, 146).Out(out result.txtBelow),
                new Sheet("Picture").Sized(Inner, 190).At(0, 30).Out(out result.picture),
                new Row(RewardGap).At(0, -130).Out(out result.rewards),
                new Row(12) { new Icon("clock", 42), new Label("", 34).Out(out result.txtTime) }.At(0, -224),
            }.At(0, 120).Out(out result.frame),
            new Confetti().At(0, 290).Out(out result.confetti),
            new Sheet("Ways on")
            {
                new MainButton("", result.ClickOn, 480).At(0, OnHeight).Out(out result.btnOn),
                new Row(16)
                {
                    new SideButton(Text("btn_again"), result.ClickAgain, 232, 84, "refresh").Out(out result.btnAgain),
                    new SideButton(Text(result.Home.Name), result.ClickHome, 232, 84, result.Home.Icon).Out(out result.btnHome),
                }.At(0, AsideHeight),
            }.Hidden().Out(out result.ui),
        }.Hidden();
        screen.Host.Add(sheet);
        return sheet.Host;
    }

    public void ClickOn()
    {
        if (isWin && CanRepeat)
            GoOn();
        else
            ClickAgain();
    }

    public void ClickAgain()
    {
        if (CanRepeat) // what it was flown for may have ended since
            Again();
        else
            ClickHome();
    }

    public virtual void ClickHome() => Screen.ClickHome();

    protected abstract void Settle();

    /// <summary>How far a lost battle has come, behind what stands below the title already.</summary>
    private protected void TellWave()
    {
        if (isWin || LevelManager.Instance is not { waveLength: > 1 } waves)
            return;
        var reached = Text("msg_wave_reached", Math.Min(waves.waveIndex + 1, waves.waveLength), waves.waveLength);
        txtBelow.Text = txtBelow.Text == "" ? reached : $"{txtBelow.Text} · {reached}";
    }

    protected virtual void GoOn() => Screen.ClickNextLevel();

    protected virtual void Again() => Screen.ClickReplayLose();

    protected override void OnEnabled()
    {
        Screen.HideUiObj();
        Screen.bgDark.SetActive(true);
        btnOn.caption.Text = Text(isWin || !CanRepeat ? "btn_next" : "btn_try_again");
        btnAgain.Transform.Parent.Host.SetActive(CanRepeat);
        btnAgain.Host.SetActive(isWin);
        txtTime.Text = GameManager.Instance.timeController.timebonus.ToStringMMSS();
        frame.Transform.LocalScale = new(0.8f);
        frame.Transform.ScaleTo(1, 0.35f).With(Ease.OutBack).Unscaled();
        if (!isSettled)
        {
            isSettled = true;
            ShowPrice(GameManager.Instance.Mode.AgainEnergy);
            GameManager.Instance.UpdateEndingGameProfile(isWin);
            GameManager.Instance.ReUpdateSkin();
            Settle();
            ShowCaught();
            BattleFare.Use();
            SoundManager.instance.PlayMusic(IsPraised ? GAMESTATE.MUSIC_VICTORY2 : GAMESTATE.MUSIC_DEFEAT, false);
        }
        frame.title.Text = Text(Title);
        frame.title.Transform.Parent.Host.Get<Image>().Picture = Atlas.Load("ui/title", Title == Defeat ? "defeat" : null);
        confetti.SetActive(IsPraised);
        if (isRecord)
            txtBelow.Blink();
        Tweens.Wait(this, WaysCome).Unscaled().Then(() =>
        {
            EventBackButton.endGameSuccess = true;
            ui.SetActive(true);
        });
    }

    protected override void OnDisabled()
    {
        ui.SetActive(false);
        if (Screen != null)
            Screen.bgDark.SetActive(false);
    }

    protected override void OnFrame()
    {
        if (ui.Active && PopupManager.IsScreenFree && Input.Down(Key.Enter))
            EnterKey.Press(btnOn);
    }

    /// <summary>What another try takes at once, if it does: maybe another price than at the entrance.</summary>
    void ShowPrice(int energy)
    {
        if (energy == 0 || !CanRepeat)
            return;
        ShowPrice(btnAgain, "energy", energy);
        if (!isWin)
            ShowPrice(btnOn, "energy", energy);
    }

    private protected static void ShowPrice(PushButton button, string currency, int price)
    {
        if (button is MainButton)
        {
            button.row.Add(new Image("ui/well", 112, 58) { new PriceTag(currency, price, 30) });
            return;
        }
        button.icon.Host.SetActive(false);
        button.row.Add(new PriceTag(currency, price, 28));
    }

    /// <summary>Tells what the player has already. What came from several sides stands there once.</summary>
    protected void Show(TypeRewardAll kind, int amount)
    {
        if (!shown.TryGetValue(kind, out var same))
        {
            var look = RewardLook.Of(kind);
            same.Cell = Add(new("gift", "", look.Tier, RewardSize));
            same.Cell.icon.Picture = look.Icon;
        }
        same.Amount += amount;
        same.Cell.amount.Text = kind == TypeRewardAll.GOLD ? "+" + Grouped(same.Amount) : $"x{same.Amount}";
        shown[kind] = same;
    }

    private protected virtual void ShowCaught()
    {
        foreach (var thing in GameManager.Instance.Caught)
            Show(thing.Kind, thing.Amount);
        if (GameManager.Instance.eventStones is > 0 and var stones)
            Add(new("stone", $"x{stones}", Tier.Rare, RewardSize));
    }

    /// <summary>The item, and how far it is to its next rarity.</summary>
    protected void Show(ExpertItemInfo item) => item.ShowIn(Add(new("core", item.Pieces, size: RewardSize, clicked: () => UIItemInfo.Show(item))));

    /// <summary>How many of its stars the player has now.</summary>
    protected void ShowStars(int won, int all) => Add(new("star", $"{won}/{all}", Tier.Legend, RewardSize));

    /// <summary>How far it was from a victory, where nothing was won.</summary>
    protected void Tell(string text) => rewards.Add(new Label(text, 34, Ink.Ice, Inner, 50));

    ItemCell Add(ItemCell cell)
    {
        rewards.Add(cell);
        rewards.Transform.LocalScale = new(Math.Min(1, Inner / (rewards.Transform.Count * (RewardSize + RewardGap) - RewardGap)));
        cell.Transform.PunchScale(0.25f, 0.4f, 4).Delay(0.4f).Unscaled();
        return cell;
    }

    /// <summary>The gold may come once more, for a video; or there is another offer.</summary>
    protected void OfferGold(int gold)
    {
        GameManager.goldMake = gold;
        var offer = Screen.uiDoubleGold;
        offer.Transform.SetParent(frame.Transform, keepWorld: false);
        ((RectTransform)offer.Transform).AnchoredPosition = new(0, -345);
        offer.Show();
    }

    protected void Portray(Element element) => picture.Add(element);

    protected void GiveMedals(Func<int> count)
    {
        if (TakeMedals(count) is > 0 and var medals)
            Show(TypeRewardAll.BOSS_MEDAL, medals);
    }

    /// <summary>The medals of the event, while it runs. They are the player's by now.</summary>
    internal static int TakeMedals(Func<int> count)
    {
        var medals = ItemManager.CheckMiniEvent(MiniEvent.BOSS_HUNTER) ? count() : 0;
        if (medals > 0)
            ItemManager.SetBossMedal(medals);
        return medals;
    }
}
