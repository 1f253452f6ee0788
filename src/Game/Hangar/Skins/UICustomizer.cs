using System.Globalization;

namespace Torvane;

/// <summary>The colours of the VIP costume, which its wearer chooses. They travel with his profile as a short text, so that others see them too.</summary>
public class UICustomizer : SingletonPopup<UICustomizer>
{
    public enum CustomizerId { NONE, VIP15EffectColor, VIP15BackgroundColor, VIP15ShipColor }

    const string Stored = "CustomizerSettings";

    /// <summary>What can be coloured. A turn of more than this would lead to the colours of enemies.</summary>
    static readonly (CustomizerId Id, string Name)[] colours =
        [(CustomizerId.VIP15ShipColor, "txt_colour_ship"), (CustomizerId.VIP15EffectColor, "txt_colour_light"),
            (CustomizerId.VIP15BackgroundColor, "txt_colour_sky")];
    const float MostTurn = 0.13f, MostSky = 0.9f;

    public List<UICustomizerItem> customItems = [];
    public ShipStage stage;

    public static void Show(int ship)
    {
        var ui = Instance;
        ui.stage.Show(ship, ItemManager.GetSpaceshipSkinIndex(ship), costume: (int)ShipCostume.VIP15);
        ui.LoadChanges();
        ui.Open();
    }

    /// <summary>Gives a ship the colours that the player has stored, or its own.</summary>
    public static void Paint(WKShipSkin skin, bool isOn) => Paint(skin, isOn ? Read() : []);

    /// <summary>The player's choice as "1:0.250,3:0.700"; empty without one.</summary>
    public static string ToIndexedData() =>
        string.Join(",", Read().Select(static one => string.Create(CultureInfo.InvariantCulture, $"{(int)one.Key}:{one.Value:F3}")));

    /// <summary>The colours that such a text names. It may come from anybody: what is no colour of ours is passed over.</summary>
    public static Dictionary<CustomizerId, float> FromIndexedData(string text)
    {
        var values = new Dictionary<CustomizerId, float>();
        foreach (var piece in (text ?? "").Split(','))
            if (piece.Split(':') is [var id, var value] && Enum.TryParse(id, out CustomizerId known) && known != CustomizerId.NONE && Enum.IsDefined(known)
                && float.TryParse(value, CultureInfo.InvariantCulture, out var share) && float.IsFinite(share))
                values[known] = Math.Clamp(share, 0, 1);
        return values;
    }

    public void OnApplyClicked()
    {
        WKEncryptedData.SetString(Stored, ConfigJson.Write(new SaveData
        {
            items = [.. customItems.Select(static item => new SavedItemData { customizerId = (int)item.customizerId, value = item.Value })],
        }));
        Hide();
    }

    /// <summary>What is stored holds again.</summary>
    public void OnCancelClicked() => Hide();

    protected override Element Build()
    {
        var rows = new Column(16);
        foreach (var (id, name) in colours)
        {
            customItems.Add(new(id, Text(name), Preview));
            rows.Add(customItems[^1]);
        }
        return new PopupFrame(Text("title_colours"), 600, 900, OnCancelClicked)
        {
            (stage = new(220)).At(0, 236),
            rows.At(0, -124),
            new MainButton(Text("btn_apply"), OnApplyClicked, 340).At(0, -360),
        };
    }

    void LoadChanges()
    {
        var values = Read();
        foreach (var item in customItems)
            item.Value = values.GetValueOrDefault(item.customizerId);
        Preview();
    }

    void Preview() => Paint(stage.Skin, customItems.ToDictionary(static item => item.customizerId, static item => item.Value));

    /// <summary>Gives a ship these colours; what is missing stays as it is made.</summary>
    public static void Paint(WKShipSkin skin, Dictionary<CustomizerId, float> values)
    {
        if (skin == null)
            return;
        skin.InitializeCustomizables();
        skin.customizableHue = MostTurn * values.GetValueOrDefault(CustomizerId.VIP15ShipColor);
        foreach (var thruster in skin.fxThrusters)
            thruster.Get<SpriteRenderer>().OwnLook.Hue = MostTurn * values.GetValueOrDefault(CustomizerId.VIP15EffectColor);
        if (skin.backdrop == null)
            return;
        skin.backdrop.SetActive(skin.isUI);
        foreach (var light in skin.backdrop.AllInChildren<SpriteRenderer>(inactive: true))
            light.OwnLook.Hue = MostSky * values.GetValueOrDefault(CustomizerId.VIP15BackgroundColor);
    }

    static Dictionary<CustomizerId, float> Read()
    {
        var text = WKEncryptedData.GetString(Stored);
        try
        {
            var items = string.IsNullOrEmpty(text) ? [] : ConfigJson.Read<SaveData>(text)?.items ?? [];
            return items.Where(static item => colours.Any(colour => (int)colour.Id == item.customizerId) && float.IsFinite(item.value))
                .ToDictionary(static item => (CustomizerId)item.customizerId, static item => Math.Clamp(item.value, 0, 1));
        }
        catch (Exception failure) when (failure is System.Text.Json.JsonException or ArgumentException)
        {
            Log.Warn($"The stored colours cannot be read: {failure.Message}");
            return [];
        }
    }

    class SaveData
    {
        public List<SavedItemData> items;
    }

    class SavedItemData
    {
        public int customizerId;
        public float value;
    }
}
