namespace Torvane;

/// <summary>Enter presses its button, too, while nothing lies over the screen; of several the first. Crystals are only spent by a click.</summary>
sealed class EnterKey : Component
{
    protected override void OnFrame()
    {
        if (!Input.Down(Key.Enter) || !ZELPlugins.PopupManager.IsScreenFree || Get<Button>() is not (var button and not PriceButton { TakesCrystals: true }))
            return;
        Input.Use(Key.Enter);
        button.Click();
    }
}
