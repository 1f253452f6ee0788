namespace Torvane;

/// <summary>What a player wants to show others: a picture of the screen among his own pictures, and on the clipboard the words that go with it.</summary>
public static class Share
{
    const float ToRead = 4;

    public static bool IsAvailable => Window.IsOpen;

    public static void ShareScreenshotWithText(string text)
    {
        var file = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.MyPictures, Environment.SpecialFolderOption.DoNotVerify),
            "Torvane", $"{DateTime.Now:yyyy-MM-dd HH.mm.ss}.png");
        Window.SavePicture(file, isSaved =>
        {
            Clipboard.Text = text.Trim();
            ToastManager.Show(isSaved ? Text("txt_shared", file) : Text("txt_copied"), ToRead);
        });
    }

    /// <summary>For the head of a page: shows others the player's place in a ranking, or whatever else it is about.</summary>
    public static IconButton Button(string what, float size = 72) =>
        IsAvailable ? new("share", () => ShareScreenshotWithText($" Hey, This is my {what} in Kestrune \n{ServiceSettings.Instance.store}"), size) : null;
}
