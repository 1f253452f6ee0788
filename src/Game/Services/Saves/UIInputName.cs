namespace Torvane;

/// <summary>Where the player writes his name: one dialog, whoever asks for it.</summary>
public static class UIInputName
{
    /// <param name="whenDone">Runs once he has a new name.</param>
    public static void Show(Action whenDone) => TZScript.UI.DialogInputName.Show(whenDone);
}
