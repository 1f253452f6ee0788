/*
 * Draws life and armor as two rows of 16 icons beside a number that gives the life alone. The last
 * maximum, life and armor are remembered, so each single update hands the other two on to Fill.
 * Fill then sets every icon anew from the three values.
 */
namespace Torvane;

/// <summary>A heart for each hit that the ship can take, and shields behind them. The second row comes when the first is full.</summary>
public sealed class UIRaduvizoZHPBar : Element
{
    const int HP_COUNT = 16;
    const float Size = 24, Step = 21, RowHeight = 25, NumberWidth = 34;

    static readonly Picture hpSprite = Atlas.Load(Icon.PathOf("heart")), armorSprite = Atlas.Load(Icon.PathOf("shield"));

    public Label txtHP;
    public Icon[] imgIndexHP = new Icon[2 * HP_COUNT];

    int maxHp, hp, armor;

    public UIRaduvizoZHPBar() : base("Life", NumberWidth + HP_COUNT * Step, 2 * RowHeight)
    {
        Add(new Label("", 24, width: NumberWidth, height: RowHeight) { Outline = 3 }.Pin(0, 1).At(0, 0).Out(out txtHP));
        // Icon 17 has column 1 and row 1, so it stands at x = 34 + 21 = 55 and y = -25.
        for (var i = 0; i < imgIndexHP.Length; i++)
            Add(imgIndexHP[i] = new Icon("heart", Size).Pin(0, 1).At(NumberWidth + i % HP_COUNT * Step, -(i / HP_COUNT) * RowHeight));
    }

    public void Fill(int maxHp, int hp, int armor)
    {
        (this.maxHp, this.hp, this.armor) = (maxHp, hp, armor);
        txtHP.Text = $"{hp}";
        for (var i = 0; i < imgIndexHP.Length; i++)
        {
            // Shields follow straight after the hearts that are left. With a maximum of 5, life 3
            // and armor 1, icons 0 to 2 are hearts, 3 is a shield and 4 a faded heart; armor 4
            // would reach past the maximum, to icon 6.
            var isArmor = i >= hp && i < hp + armor;
            imgIndexHP[i].Host.SetActive(i < maxHp || isArmor);
            imgIndexHP[i].Picture = isArmor ? armorSprite : hpSprite;
            imgIndexHP[i].Tint = Color.White.Fade(i < hp + armor ? 1 : 0.22f);
        }
    }

    public void SetMaxHp(int most) => Fill(most, hp, armor);

    public void UpdateHP(int left)
    {
        // Runs before Fill, while hp still holds the old value: a fall from 5 to 3 punches icons 3
        // and 4. When life rises the loop does not run.
        for (var i = left; i < Math.Min(hp, imgIndexHP.Length); i++)
            imgIndexHP[i].Transform.PunchScale(0.5f, 0.4f);
        Fill(maxHp, left, armor);
    }

    public void UpdateArmor(int plates) => Fill(maxHp, hp, plates);
}
