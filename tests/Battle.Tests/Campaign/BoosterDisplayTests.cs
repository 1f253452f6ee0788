/*
 * Checks the battle HUD: which booster buttons show, where they stand, how they are pressed and
 * what the gauges read. A test loads its own battle through TestBattle.Load, whose callback sets
 * the boosters that ItemManager says are carried. It then steps the game and reads the HUD back.
 * Hud is looked up from GameManager at each use, so it has to be read after the battle is loaded.
 */
namespace Torvane;

public class BoosterDisplayTests
{
    static WKCanvasHUD Hud => GameManager.Instance.hud;

    /// <summary>
    /// Bomb and shield are carried but no support, so a test that needs the support button loads
    /// its own battle.
    /// </summary>
    static TestGame Battle() => TestBattle.Load(static () => ItemManager.activeBoom = ItemManager.activeInvi = true);

    [Fact]
    public void Only_what_is_carried_has_a_button()
    {
        using var game = Battle();
        Assert.True(Hud.btnBomb.Host.Active && Hud.btnShield.Host.Active);
        Assert.False(Hud.btnSupport.Host.Active);
        ItemManager.activeBoom = false;
        Assert.False(Hud.btnBomb.Host.Active);
    }

    [Fact]
    public void A_used_booster_can_be_given_back_once()
    {
        using var game = Battle();
        Hud.SetItemButtonAnchor(true);
        game.Step(2);
        game.Press(Hud.btnShield);
        game.Press(Hud.btnBomb);
        // The shield has already been used by the press above. This second call must not add it
        // again, and the list keeps the order of use.
        Hud.OnClickShield();
        Assert.Equal([BoosterType.Shield, BoosterType.Bomb], Hud.resettableBoosters);
    }

    [Fact]
    public void A_blessing_shows_at_once_how_strong_the_ship_is()
    {
        using var game = TestBattle.Load(static () => (ItemManager.activeSupport, ItemManager.typeActiveSupport) = (true, (int)SupportType.CelestialBlessing));
        game.Run(5);
        // Rules out that the label reads "S" from the start, so that the check below proves the
        // blessing changed it.
        Assert.NotEqual("S", PowerController.Instance.mesh.Text);
        ItemInGamePlay.Instance.SupportClick(true);
        Assert.Equal(("S", false), (PowerController.Instance.mesh.Text, Hud.btnSupport.Host.Active));
    }

    [Fact]
    public void Keys_set_boosters_off()
    {
        using var game = Battle();
        game.RunUntil(() => GameManager.Instance.countMove >= 2, 10);
        Input.PressKey(Key.Space);
        game.Step(2);
        Assert.Equal([BoosterType.Bomb], Hud.resettableBoosters);
    }

    [Fact]
    public void The_keys_lie_in_the_same_place_on_French_and_German_keyboards()
    {
        using var game = Battle();
        BoosterButton[] buttons = [Hud.btnBomb, Hud.btnSupport, Hud.btnShield];
        // These are the letters that change places between the QWERTY, AZERTY and QWERTZ layouts.
        Assert.DoesNotContain(buttons, static button => "AMQWYZ".Contains(BoosterButton.NameOf(button.key)));
    }

    /// <summary>
    /// The values bracket the turning point: with the ship at 1.7 the boosters still form a row, at
    /// 1.8 to either side a column.
    /// </summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(1.7f, true)]
    [InlineData(1.8f, false)]
    [InlineData(-1.8f, false)]
    public void Floating_boosters_form_a_row_in_the_middle_and_a_column_at_the_sides(float ship, bool isRow)
    {
        using var game = Battle();
        game.RunUntil(() => GameManager.Instance.countMove >= 2, 10);
        // The place is chosen on showing, so the boosters are hidden while the ship moves. Once
        // they are shown, a further move must leave them where they are.
        Hud.ShowBoosters(false);
        Player.Instance.Transform.Position = new(ship, -2);
        game.Step(3);
        Hud.ShowBoosters(true);
        Vector2 bomb = Hud.btnBomb.Transform.Position, shield = Hud.btnShield.Transform.Position;
        Assert.Equal(isRow, Math.Abs(bomb.X - shield.X) > 0.5);
        Assert.Equal(!isRow, Math.Abs(bomb.Y - shield.Y) > 0.5);
        Assert.Equal(0, Hud.btnBomb.Transform.Rotation, 0.01);
        if (!isRow)
            Assert.True(Math.Sign(bomb.X - ship) == -Math.Sign(ship), "The column stands on the free side of the ship.");
        Player.Instance.Transform.Position = new(0.5f, 0);
        game.Step(3);
        Assert.Equal(bomb, Hud.btnBomb.Transform.Position); // the pointer that is to reach it flies the ship
    }

    [Fact]
    public void Docked_boosters_keep_their_place_and_stay_pressable()
    {
        using var game = Battle();
        Hud.SetItemButtonAnchor(true);
        game.Step(2);
        var place = Hud.btnBomb.Transform.Position;
        Player.Instance.Transform.Position = new(2, 2);
        // Docked boosters are only dimmed to 0.3 by hiding and still take presses. Floating ones,
        // checked further down, fade to 0 and take none.
        Hud.ShowBoosters(false);
        game.Run(1);
        Assert.Equal(place, Hud.btnBomb.Transform.Position);
        Assert.Equal(0.3f, Hud.cgBoosters.Alpha, 0.001);
        Assert.True(Hud.cgBoosters.TakesPresses);

        Hud.SetItemButtonAnchor(false);
        Hud.ShowBoosters(false);
        game.Run(1);
        Assert.Equal(0, Hud.cgBoosters.Alpha);
        Assert.False(Hud.cgBoosters.TakesPresses);
    }

    [Fact]
    public void The_gauges_show_the_last_values_of_a_frame()
    {
        using var game = Battle();
        Hud.SetTemperature(20, 0.5f);
        // The second call in the same frame wins for the temperature, and 49.6 is rounded to 50.
        // Its -1 leaves the goo at the 0.5 of the first call.
        Hud.SetTemperature(49.6f, -1);
        game.Step();
        Assert.Equal("50º", Hud.txtTemp.Text);
        Assert.Equal((0.5f, 0.9f), (Hud.gooAmount, Hud.cgTemp.Alpha));

        // The gauge is still at 0.9 after 0.8 seconds and gone after 1.4, so it lingers before it
        // fades.
        Hud.SetTemperature(50, 0);
        game.Run(0.8);
        Assert.Equal(0.9f, Hud.cgTemp.Alpha);
        game.Run(0.6);
        Assert.Equal(0, Hud.cgTemp.Alpha);
    }
}
