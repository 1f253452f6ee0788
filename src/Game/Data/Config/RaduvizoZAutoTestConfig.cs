namespace Torvane;

/// <summary>Keeps the settings of the automatic test in a file of the data folder, where developers change them.</summary>
public class RaduvizoZAutoTestConfig
{
    const string File = "RavUTestCfg.json";

    static RaduvizoZAutoTestConfig instance;

    public RavUAutoTestCfg cfg = new();

    public static RaduvizoZAutoTestConfig Instance => instance ??= new();

    public static string configFilePath => Files.Full(File);

    public RavUAutoTestCfg GetConfig()
    {
        if (!Files.Exists(File))
        {
            Log.Info("Vuderiro V Auto Test config file not found. Creating a new one.");
            WriteConfigFile();
        }
        ReadConfigFile();
        return cfg;
    }

    public void ReadConfigFile() => cfg = ConfigJson.Read<RavUAutoTestCfg>(Files.ReadText(File));

    public void WriteConfigFile() => Files.Write(File, ConfigJson.Write(cfg, isIndented: true));
}
