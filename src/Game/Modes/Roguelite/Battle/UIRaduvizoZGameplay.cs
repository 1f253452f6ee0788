/*
 * Ties the battle to what the player sees of it. On waking it publishes a Post of delegates,
 * through which signs, flashes, skill lines and effects are asked for, and hooks the life bar to
 * the ship's change events. Time and Wave write their labels whenever they are set. On destruction
 * the Post and the event handlers are taken back, so whatever is added in OnWake needs its
 * counterpart in OnDestroyed.
 */
using Mode = Torvane.RaduvizoZ.CONSTANTS.GAMESTATE;
using static Torvane.RaduvizoZ.CONSTANTS;

namespace Torvane;

/// <summary>The screen of the roguelite mode: clock, wave and life on top, what works for the ship down the right edge, and the cards over it all.</summary>
public partial class UIRaduvizoZGameplay : Component
{
    public static UIRaduvizoZGameplay instance;

    public UIRaduvizoZGameplayAnim Anim = new();
    public UIRaduvizoZHPBar uiHpBar;
    public Label waveText, timeText;
    public ProgressBar waveBar;
    public Button btnPause;
    public UISkillItem[] UISkillItems = [];

    Post post;
    int time, wave;

    static ShipStatsManager Ship => ShipStatsManager.Instance;

    /// <summary>In seconds.</summary>
    public int Time
    {
        get => time;
        set => timeText.Text = (time = value).ToStringMMSS();
    }

    public int Wave
    {
        get => wave;
        set
        {
            wave = value;
            waveText.Text = Text("run_wave", value, WAVE_MAX);
            // The cast keeps the fraction: wave 8 of 32 gives 0.25, where whole division would
            // give 0 until the last wave.
            waveBar.Value = value / (float)WAVE_MAX;
        }
    }

    protected override void OnWake()
    {
        instance = this;
        // Kept in a field because RemovePost is later handed this same object. Each PlayAnimation
        // overload is picked by the type of the delegate it is assigned to.
        RaduvizoZEvent.PublishPost(post = new()
        {
            UpdateBooster = Anim.PlayAnimation, UpdatePassiveSkill = Anim.PlayAnimation, UpdateTalentSkill = Anim.PlayAnimation, PlayAnim = Anim.Play,
            LevelUpSkills = LevelUpSkill, DamageReceiving = DamageReceiving, PlayCharacterVFX = PlayCharacterVFX, SetCardChoosing = SetCardChoosing,
        });
        Ship._OnHpChange += uiHpBar.UpdateHP;
        Ship._OnArmorChange += uiHpBar.UpdateArmor;
        Ship._OnMaxHPChange += uiHpBar.SetMaxHp;
        // The events tell only of later changes, so the bar takes its first values here.
        uiHpBar.Fill(Ship.MaxHp, Ship.Hp, Ship.Armor);
        btnPause.Clicked = static () => RaduvizoZManager.Instance.SetGameState(Mode.PAUSE);
        RerollButton.Clicked = () => OnChooseCard(null);
    }

    protected override void OnBegin()
    {
        Anim.Play(UIRaduvizoZGameplayAnim.ANIM.TOPBAR_SHOW);
        if (Ship.IsHaveTalentSkill(TALENT_SKILL.BERSERKER))
            Anim.PlayAnimation(TALENT_SKILL.BERSERKER, true);
        // Nothing is added when the list is null.
        if (Tests() is { } tests)
            Host.Add(tests.Host);
    }

    protected override void OnDestroyed()
    {
        RaduvizoZEvent.RemovePost(post);
        // Removal works because a method group of the same bar equals the one added in OnWake.
        // Left in place, it would have the ship go on calling the bar of a destroyed screen.
        Ship._OnHpChange -= uiHpBar.UpdateHP;
        Ship._OnArmorChange -= uiHpBar.UpdateArmor;
        Ship._OnMaxHPChange -= uiHpBar.SetMaxHp;
    }

    /// <summary>One line for each skill that has a new level.</summary>
    public void LevelUpSkill(List<UISkillItem.Data> skills)
    {
        SoundManager.Instance.PlaySoundFx("Level Up");
        // Bounded by both counts: with more skills than lines, the later skills are not shown.
        for (var i = 0; i < Math.Min(skills.Count, UISkillItems.Length); i++)
            UISkillItems[i].LevelUpSkill(skills[i]);
    }

    /// <summary>
    /// Ending the choice only gives the pause button back; the game state is not set here in that
    /// case.
    /// </summary>
    public void SetCardChoosing(bool isChoosing)
    {
        btnPause.Interactable = !isChoosing;
        if (isChoosing)
            RaduvizoZManager.Instance.SetGameState(Mode.CARD_OPENING);
    }

    /// <summary>For the result.</summary>
    public void Leave()
    {
        Anim.Play(UIRaduvizoZGameplayAnim.ANIM.TOPBAR_HIDE);
        Anim.indicatorContain.Host.SetActive(false);
        cardCanvas.SetActive(false);
        btnPause.Host.SetActive(false);
    }

    void DamageReceiving(int damage, DAMAGE_TYPE type)
    {
        var isArmor = type == DAMAGE_TYPE.ARMOR;
        SoundManager.Instance.PlaySoundFx(isArmor ? "Hit Shield" : "Hit Player");
        Anim.Play(isArmor ? UIRaduvizoZGameplayAnim.ANIM.PLAYER_ARMOR_REVEIVING_DAMAGE : UIRaduvizoZGameplayAnim.ANIM.PLAYER_HP_REVEIVING_DAMAGE);
        // A hit on life shakes harder with its damage: 1 gives 0.18 and 3 gives 0.34, while armor
        // stays at 0.1. Without a camera the shake is left out.
        CameraFollow.Instance?.ShakeCamera(false, 0.15f, isArmor ? 0.1f : 0.1f + 0.08f * damage);
    }

    static void PlayCharacterVFX(int code)
    {
        string[] effects = ["RunCards", "RunRescue", "RunEvaded", "RunPerfect"];
        // The code is an index into the names above, so their order is part of the contract. A
        // code outside 0 to 3, or a missing player, spawns nothing.
        if (Player.Instance != null && code >= 0 && code < effects.Length)
            PoolUtils.Spawn(effects[code], Player.Instance.Transform.Position);
    }
}
