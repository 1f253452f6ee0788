namespace Torvane;

/// <summary>
/// The bar that turns a ship golden. What the player destroys fills it, level after level, up to
/// the level that the ship itself has; each brings something more, and at the fifth it goes off
/// again and again. A hit that would have cost a life ends it, once for each ship and battle.
/// </summary>
public class UIHexPower : Component
{
    public const int Top = 5;
    const float Wide = 210, SuperStart = 6, SafeSeconds = 8;

    static readonly Color colorActive = Ink.Gold, colorDeactive = Ink.Faint.Fade(0.6f);

    /// <summary>The part that is hidden once nothing more can come.</summary>
    public SceneObject progressObj;

    public Image[] imgPower = [];
    public Image imgProgress;
    public Label txtNotice;
    public float expPower;
    public int levelPower;

    /// <summary>Somebody else has switched it on.</summary>
    bool isForced;

    /// <summary>1 for each ship that has been golden in this battle.</summary>
    public int[] shipActivated = new int[SyncDataUtil.MAX_ZAROZED_SHIP];

    static int Ship => PlayerController.Instance.typeBull;

    static int GoldenLevel => Ship < SyncDataUtil.MAX_ZAROZED_SHIP ? ZarozedManager.GetZarozedShipLv(Ship, TypeZarozedShip.GOLDEN) : 0;

    public static Sheet Build(out UIHexPower power)
    {
        var bar = power = new() { imgPower = new Image[Top] };
        var levels = new Row(6);
        for (var i = 0; i < Top; i++)
            levels.Add(new Icon("star", 32, colorDeactive).Out(out bar.imgPower[i]));
        return new Sheet("Golden power")
        {
            bar,
            new Sheet("Progress")
            {
                levels.At(0, 14),
                new Image("ui/bar", Wide, 16)
                {
                    new Image("ui/battle/fill", Wide - 8, 8, Ink.Gold) { Kind = ImageKind.Filled, Amount = 0 }.Out(out bar.imgProgress),
                }.At(0, -14),
            }.Sized(Wide, 60).Out(out bar.progressObj),
            new Label("", 26, Ink.Gold, 300, 36, Align.Right) { Outline = 3 }.Pin(1, 1).At(0, 38).Out(out bar.txtNotice),
        }.Sized(Wide, 60).Pin(1, 0).At(-20, 150).Hidden();
    }

    /// <summary>One level at most, however much comes at once.</summary>
    public void SetProgress(float valueEXP)
    {
        if (progressObj is not { Active: true })
            return;
        expPower += valueEXP;
        var target = GameplayConfig.instance.GetHexPowerTarget(levelPower);
        if (expPower >= target)
        {
            expPower = levelPower < Top - 1 ? expPower - target : 0;
            levelPower = Math.Min(levelPower + 1, Top);
            shipActivated[Ship] = 1;
            AddSkill();
        }
        if (imgProgress != null)
            imgProgress.Amount = expPower / GameplayConfig.instance.GetHexPowerTarget(levelPower);
    }

    public void ActivePower(int indexShip)
    {
        if (shipActivated[indexShip] == 0)
            RenewGolden();
        else
            Host.SetActive(false);
    }

    public void RemoveGolden()
    {
        RenewGolden();
        Host.SetActive(false);
    }

    /// <param name="setLevel">0 is as far as the ship itself can go.</param>
    public void ForceActiveGolden(int setLevel)
    {
        isForced = true; // and nobody hears of it
        var last = setLevel == 0 ? GoldenLevel : setLevel;
        for (levelPower = 1; levelPower < last; levelPower++)
            AddSkill();
        AddSkill();
    }

    /// <summary>What a new level brings.</summary>
    void AddSkill()
    {
        for (var i = 0; i < imgPower.Length; i++)
            imgPower[i].Tint = i < levelPower ? colorActive : colorDeactive;
        var display = UIGameplay.instance;
        switch (levelPower)
        {
            case 1:
                WKShipSkin.instance.OrNull()?.SetCostume(false, -1);
                PlayerController.Instance.fxMerge?.SetActive(true);
                display.ShowPVPGoldenShip(true);
                Tell("txt_golden_life_more");
                break;
            case 2:
                display.perDmgGoldenShip = 0.1f;
                Tell("txt_golden_damage", 10);
                break;
            case 3:
                display.perReduceEvolveGolden = 1.3f;
                Tell("txt_golden_evolve", 30);
                break;
            case 4:
                display.perDmgGoldenShip = 0.2f;
                Tell("txt_golden_damage", 20);
                break;
            default:
                Burst();
                break;
        }
        SoundManager.instance.PlaySoundFx(GAMESTATE.SOUND_DRONE_SPAWN);
        if (levelPower < Top && levelPower >= GoldenLevel)
            progressObj?.SetActive(false);
    }

    void Burst()
    {
        switch (Rand.Range(0, 3))
        {
            case 0:
                Player.Instance.SuperPower(true, SuperStart, 0);
                Tell("txt_talent_super_time");
                break;
            case 1:
                Player.Instance.ActiveSafeZone(SafeSeconds);
                Tell("txt_golden_shield");
                break;
            default:
                ItemInGamePlay.Instance.OrNull()?.BoomClick(isExpertBomberman: true, forced: false);
                Tell("txt_golden_bomb");
                break;
        }
    }

    void RenewGolden()
    {
        (UIGameplay.instance.perDmgGoldenShip, UIGameplay.instance.perReduceEvolveGolden) = (0, 1);
        (expPower, levelPower, isForced) = (0, 0, false);
        foreach (var level in imgPower)
            level.Tint = colorDeactive;
        if (imgProgress != null)
            imgProgress.Amount = 0;
        progressObj?.SetActive(true);
        UIGameplay.instance.ShowPVPGoldenShip(false);
        WKShipSkin.instance.OrNull()?.SetCostume(false, -1);
    }

    void Tell(string text, params object[] values)
    {
        const float Seconds = 2.5f, Leave = 0.4f;
        if (txtNotice == null || isForced)
            return;
        txtNotice.Text = Text(text, values);
        Tweens.Stop(txtNotice);
        txtNotice.Tint = Ink.Gold;
        txtNotice.FadeTo(0, Leave).Delay(Seconds);
        txtNotice.Transform.PunchScale(0.2f, 0.4f, 5);
    }
}
