namespace Torvane;

/// <summary>Presses what a player would press. Whatever lies over it gets the press instead, as in the game.</summary>
static class Finger
{
    public static void Press(this TestGame game, Element part)
    {
        Assert.True(part.Host.Active, $"{part} is not on the screen.");
        Input.Press(part.Transform.ToWorld(part.Rect.Middle));
        game.Step(2);
        Input.Release();
        game.Step(2);
    }

    public static void PressBack(this TestGame game)
    {
        Input.PressKey(Key.Escape);
        game.Step();
        Input.ReleaseKey(Key.Escape);
        game.Step();
    }
}
