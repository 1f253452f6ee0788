namespace Torvane;

public sealed partial class TestGame
{
    /// <summary>Frames are quicker here than any disk. After this it has caught up with them: what the game has asked to be saved so far is there.</summary>
    public void CatchUp()
    {
        StoreFile.Finish();
        WKEncryptedData.EndFrame();
        StoreFile.Finish();
    }

    partial void FinishWriting() => CatchUp();
}
