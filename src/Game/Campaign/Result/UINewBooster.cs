/*
 * Announces a booster on the result and then moves on without needing a tap. Build makes the
 * sheet, lays a full-size button over it and gives the component the sheet's picture and label.
 * Enabling fills those by GameManager.levelScene and starts a wait; buttons and wait end in
 * ClickClose, which hands the sheet to UIEndgameController.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>Tells on a result which booster the level has brought.</summary>
public class UINewBooster : Component
{
    public static UINewBooster instance;

    public Icon imgBooster;
    public Label txtBooster;

    /// <summary>By the level that was just won; the last booster has no text of its own.</summary>
    static readonly Dictionary<int, (TypeRewardAll Kind, LocalizationKey? Text)> boosters = new()
    {
        [4] = (ITEM_POWER, LocalizationKey.txt_new_booster_bullet), [8] = (ITEM_SUPER, LocalizationKey.txt_new_booster_super),
        [12] = (ITEM_LIFE, LocalizationKey.txt_new_booster_relife), [24] = (ITEM_SLOW, null),
    };

    public static GiftSheet Build()
    {
        var ui = new UINewBooster();
        var sheet = new GiftSheet(Text("title_rewards_shown"), "powerup")
        {
            ui,
            new Button(1440, 2560, ui.ClickClose),
            new MainButton(Text("btn_great"), ui.ClickClose).At(0, -260),
        };
        (ui.imgBooster, ui.txtBooster) = (sheet.item, sheet.text);
        return sheet;
    }

    public void ClickClose() => UIEndgameController.Instance.GoOnFrom(Host);

    protected override void OnWake() => instance = this;

    protected override void OnEnabled()
    {
        const float Seen = 2.5f;
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_DAILYTASK_SUCCESS);
        // Started before the lookup, so a level without an entry still goes on after 2.5 seconds.
        Tweens.Wait(this, Seen).Unscaled().Then(ClickClose);
        if (!boosters.TryGetValue(GameManager.levelScene, out var booster))
            return;
        imgBooster.Picture = RewardLook.Of(booster.Kind).Icon;
        // Level 8 gets icon and text; level 24 has a null text, so its label stays as it was.
        if (booster.Text is { } text)
            txtBooster.Text = Text(text);
    }
}
