/*
 * Animates the battle screen and keeps the column of signs for boosters, passive skills and
 * talents. Play runs one of the fixed movements. The PlayAnimation overloads differ only in
 * picture and number and all end in Show, which makes a sign on first use and afterwards reuses it
 * from the dictionary. The elements and images have to be assigned before the first call.
 */
using static Torvane.RaduvizoZ.CONSTANTS;

namespace Torvane;

/// <summary>What moves on the mode's screen in battle: the top bar, flashes of hits, the ring of armor, and the signs of all that works for the ship.</summary>
public sealed class UIRaduvizoZGameplayAnim
{
    public enum ANIM { NONE, TOPBAR_SHOW, TOPBAR_HIDE, PLAYER_HP_REVEIVING_DAMAGE, PLAYER_ARMOR_REVEIVING_DAMAGE, ARMOR_SHOW, ARMOR_HIDE }

    const float BarTime = 0.3f, Away = 200, FlashTime = 0.08f, FlashAlpha = 0.3f, Popping = 0.4f;

    public Element topRaduvizoZ;
    public Image damageHpOverlay, damageArmorOverlay;
    public Column indicatorContain;

    /// <summary>
    /// Enum equality also compares the type, so BOOSTER.ATTACK and PASSIVE_SKILL.AMMO_SPEED, both
    /// 0, still get signs of their own.
    /// </summary>
    readonly Dictionary<Enum, (Element Sign, Label Number)> signs = [];

    public void Play(ANIM anim)
    {
        switch (anim)
        {
            case ANIM.TOPBAR_SHOW:
                // Set off its place first, so the bar slides in over the full 200 wherever it
                // stood before.
                topRaduvizoZ.Rect.AnchoredPosition = new(0, Away);
                topRaduvizoZ.Rect.AnchoredMoveTo(default, BarTime).With(Ease.OutQuart).Unscaled();
                break;
            case ANIM.TOPBAR_HIDE:
                topRaduvizoZ.Rect.AnchoredMoveTo(new(0, Away), BarTime).With(Ease.InQuart).Unscaled();
                break;
            case ANIM.PLAYER_HP_REVEIVING_DAMAGE:
                Flash(damageHpOverlay);
                break;
            case ANIM.PLAYER_ARMOR_REVEIVING_DAMAGE:
                Flash(damageArmorOverlay);
                break;
            case ANIM.ARMOR_SHOW or ANIM.ARMOR_HIDE:
                // Both armor cases share this call, and the comparison makes it true only for
                // ARMOR_SHOW. Without a skill instance nothing happens.
                RaduvizoZCallSkill.instance?.ShipTransformController.ShowArmor(anim == ANIM.ARMOR_SHOW);
                break;
        }
    }

    public void PlayAnimation(BOOSTER booster, bool on) => Show(booster, Icon.PathOf("powerup"), on, -1);

    /// <param name="number">Below nothing none is written.</param>
    public void PlayAnimation(PASSIVE_SKILL skill, int number) => Show(skill, PictureOf(skill), true, number);

    public void PlayAnimation(TALENT_SKILL talent, bool on) =>
        Show(talent, talent == TALENT_SKILL.BERSERKER ? Icon.PathOf("skull") : PictureOf(talent), on, -1);

    /// <summary>
    /// NANO_MINE becomes "skills/nano-mine", so renaming an enum member also changes the picture
    /// that is looked for.
    /// </summary>
    static string PictureOf(Enum skill) => "skills/" + skill.ToString().ToLowerInvariant().Replace('_', '-');

    static void Flash(Image overlay)
    {
        // The active flag doubles as the mark of a flash under way. A hit during one does not
        // restart it, and the flag is cleared when the fade ends.
        if (overlay.Host.ActiveSelf)
            return;
        overlay.Host.SetActive(true);
        overlay.Tint = overlay.Tint.Fade(0);
        overlay.FadeTo(FlashAlpha, FlashTime).BackAndForth(2).Then(() => overlay.Host.SetActive(false));
    }

    /// <summary>New ones come below the others.</summary>
    void Show(Enum kind, string picture, bool on, int number)
    {
        if (!signs.TryGetValue(kind, out var shown))
        {
            // Switching off a sign that was never shown makes nothing.
            if (!on)
                return;
            var hex = new Image("skills/hex-passive", 46, 46)
            {
                new Image(picture, 26, 26), new Label("", 20) { Outline = 2.5f }.Pin(0, 0).At(-8, -6).Out(out shown.Number),
            };
            // Out has already put the label into shown.Number while the image was being built;
            // here the image joins it, so the code below treats new and old signs alike.
            signs.Add(kind, shown = (hex, shown.Number));
            indicatorContain.Add(hex);
        }
        shown.Number.Text = number < 0 ? "" : $"{number}";
        shown.Sign.Host.SetActive(on);
        if (!on)
            return;
        // The sign starts at 1.8 times its size and shrinks back, also when only its number
        // changes, which draws the eye to the update.
        shown.Sign.Transform.LocalScale = new(1.8f);
        shown.Sign.Transform.ScaleTo(1, Popping).With(Ease.InOutSine);
    }
}
