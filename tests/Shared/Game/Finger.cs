using Torvane.ZELPlugins;

namespace Torvane;

/// <summary>
/// Presses what a player would press. Whatever lies over it gets the press
/// instead, as in the game. Popups that come or go by it are waited for.
/// </summary>
static class Finger
{
    public static void Press(this TestGame game, Element part)
    {
        game.Settle();
        Assert.True(part.Host.Active, $"{part} is not on the screen.");
        Input.Move(new(0, 9)); // it comes from elsewhere: where it rests, what has just come up takes no press yet
        game.Step();
        Input.Press(part.Transform.ToWorld(part.Rect.Middle));
        game.Step(2);
        Input.Release();
        game.Step(2);
        game.Settle();
    }

    public static void PressBack(this TestGame game)
    {
        Input.PressKey(Key.Escape);
        game.Step();
        Input.ReleaseKey(Key.Escape);
        game.Step();
        game.Settle();
    }

    /// <summary>The shop lies over the screen while something changes.</summary>
    public static void InShop(this TestGame game, Action change)
    {
        DialogInapp.ShowItems();
        game.Settle();
        change();
        game.PressBack();
    }

    /// <summary>Out of a battle by its pause, which asks first where something would be lost.</summary>
    public static void LeaveBattle(this TestGame game)
    {
        UIPause.Instance.PauseActive();
        game.Press(UIPause.Instance.btnMenu);
        if (DialogConfirm.hasInstance)
            game.Press(DialogConfirm.Instance.YesButton);
    }

    /// <summary>Whatever has come up by itself.</summary>
    public static void CloseAll(this TestGame game)
    {
        for (var tries = 0; tries < 20 && !PopupManager.IsScreenFree; tries++)
        {
            PopupManager.Instance.popupStacks.LastOrDefault()?.Hide();
            game.Run(1);
        }
    }

    /// <summary>Until no popup is moving.</summary>
    public static void Settle(this TestGame game) =>
        Assert.True(game.RunUntil(static () => !Scenes.FindAll<BasePopup>().Any(static popup => popup.isAnimatingShow || popup.isAnimatingHide), 5));
}
