namespace Torvane;

/// <summary>Copies a tuning record as the resource host offers it, so that developers can change and serve it.</summary>
static class RecordExport
{
    [Tests("Tuning records to the clipboard")]
    static (string, Action)[] Tests() =>
    [
        ("Campaign", CampaignConfig.instance.ExportToClipboard),
        ("PvP", PvpConfig.instance.ExportToClipboard),
        ("Clans", ClanConfig.instance.ExportToClipboard),
        ("Events", EventConfig.instance.ExportToClipboard),
        ("Battle", GameplayConfig.instance.ExportToClipboard),
        ("Battle, packed", GameplayConfig.instance.ExportToClipboardComAndEnc),
        ("Switches", ExtraConfig.instance.ExportToClipboard),
        ("English texts", LocalizationConfig.instance.ExportToClipboardComNotEnc),
        ("Tuned levels in the log", CampaignConfig.instance.ListLevels),
    ];
}
