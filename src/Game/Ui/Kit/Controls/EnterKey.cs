namespace Torvane;

/// <summary>Enter presses its button, too, while nothing lies over the screen; of several the first.</summary>
sealed class EnterKey : Component
{
    static double pressedAt;
    static double cameUp = double.MinValue; // what it presses now: since its last press that was meant, that may be something else

    /// <summary>What Enter does to any button, on screens and in popups. Credit and crystals are only spent by a click: it points at such a price.</summary>
    /// <param name="priced">What shows the price, if not the button itself. Crystals may also be seen there because the player gets them.</param>
    public static void Press(Button button, Component priced = null)
    {
        if (button == null)
            return;
        var icons = priced == null ? button.Host.AllInChildren<Icon>() : priced.Host.AllInChildren<PriceTag>().ConvertAll(static tag => tag.icon);
        if (icons.FindLast(static icon => icon.Shows("credit") || icon.Shows("crystal")) is { } price)
        {
            price.Transform.PunchScale(0.35f, 0.5f, 6).Unscaled();
            SoundManager.instance.PlaySoundUI("Error");
            return;
        }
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
