namespace Torvane;

/// <summary>The level that a battle plays: which content its mode loads, and what is told of it.</summary>
public partial class GameManager
{
    // The clan boss stands in its scene.
    public SceneObject clanBoss;
    public WKBossController clanBossController;

    public void LoadLevel()
    {
        if (WKBossTest.instance == null)
            Mode.LoadLevel(this);
    }

    /// <summary>Without its level a battle would never end, so it is left again.</summary>
    public void LeaveMissingLevel()
    {
        ToastManager.Show(Text("msg_start_game_failed"));
        WaitScene.LoadScene("ChoseLevel");
    }

    internal IEnumerator<Wait> LoadEndlessLevel(float delay)
    {
        yield return delay;
        if (!LevelManager.instanceExists)
            yield break;
        hasRunBegun = true;
        if (Mode.KeepsRun && HasSavedRun)
        {
            UpdateSaveEndlessState();
            LevelManager.Instance.StartLastEndless();
            yield break;
        }
        if (Mode.KeepsRun && WKEncryptedData.GetInt("SaveTypeShip") == 9)
            WKEncryptedData.SetInt("StateGun10Endless", 1);
        LevelManager.Instance.StartEndless();
    }

    /// <summary>An endless run was left, and waits to be continued.</summary>
    internal static bool HasSavedRun => WKEncryptedData.GetInt("SaveLife") > 0 && WKEncryptedData.GetInt("SaveGameNew") != 0;

    internal void MakeLevel(string path, ModePlay mode, int level)
    {
        if (LevelContent.Find(path) is not { } template)
        {
            Log.Error($"Data not exist: \"{path}\"");
            LeaveMissingLevel();
            return;
        }
        template.Make();
        AnalysticManager.PlayMode(mode, level);
    }

    /// <summary>Campaign levels and bosses may also come in bundles.</summary>
    internal void FindLevel(string path, string bundleAsset, Action<Template> load)
    {
        if (LevelContent.Find(path) is { } template)
            load(template);
        else
            LevelContent.FindInBundle(bundleAsset, levelScene, found =>
            {
                if (found != null)
                    load(found);
                else
                {
                    Log.Error($"The level \"{path}\" is missing.");
                    LeaveMissingLevel();
                }
            });
    }

    internal void ShowTraps()
    {
        if (trapManager != null)
            trapManager.Host.SetActive(true);
    }
}
