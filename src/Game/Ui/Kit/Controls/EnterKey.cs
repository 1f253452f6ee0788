namespace Torvane;

/// <summary>Enter presses its button, too, while nothing lies over the screen. Crystals are only spent by a click.</summary>
sealed class EnterKey : Component
{
    protected override void OnFrame()
    {
        if (Input.Down(Key.Enter) && ZELPlugins.PopupManager.IsScreenFree && Get<Button>() is var button and not PriceButton { TakesCrystals: true })
            button.Click();
    }
}
