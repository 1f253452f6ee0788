namespace Torvane;

/// <summary>Enter presses its button, too, while nothing lies over the screen; of several the first.</summary>
sealed class EnterKey : Component
{
    /// <summary>
    /// What Enter does to any button, on screens and in popups. Credit is only spent by a click, and so are crystals where no question was asked before.
    /// </summary>
    public static void Press(Button button)
    {
        if (button == null || button.Host.AllInChildren<Icon>().Exists(icon => icon.Shows("credit") || button is PriceButton && icon.Shows("crystal")))
            return;
        Input.Use(Key.Enter);
        button.Click();
    }

    protected override void OnFrame()
    {
        if (Input.Down(Key.Enter) && ZELPlugins.PopupManager.IsScreenFree)
            Press(Get<Button>());
    }
}
