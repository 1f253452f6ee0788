namespace Torvane;

/// <summary>Enter presses its button, too, while nothing lies over the screen; of several the first.</summary>
sealed class EnterKey : Component
{
    static double pressedAt;
    static double cameUp = double.MinValue; // what it presses now: since its last press that was meant, that may be something else

    /// <summary>What Enter does to any button, on screens and in popups. One that shows a price in credit or crystals is only pressed by a click.</summary>
    public static void Press(Button button)
    {
        if (button == null || button.Host.AllInChildren<Icon>().Exists(static icon => icon.Shows("credit") || icon.Shows("crystal")))
            return;
        Input.Use(Key.Enter);
        var isMeant = Button.IsMeant(button, cameUp, pressedAt);
        pressedAt = Time.Real;
        if (!isMeant)
            return;
        cameUp = pressedAt;
        if (button.IsInReach) // of a finger
            button.Click();
    }

    protected override void OnFrame()
    {
        if (Input.Down(Key.Enter) && ZELPlugins.PopupManager.IsScreenFree)
            Press(Get<Button>());
    }
}
