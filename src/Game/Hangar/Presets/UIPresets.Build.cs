namespace Torvane;

public partial class UIPresets
{
    public List<UIPresetItem> items = [];

    public SideButton btnSave;

    Column itemContainer;

    /// <summary>The way to them, for whoever is far enough to have many things; else null.</summary>
    public static IconButton Button() => ItemManager.PlayerLevel < FirstLevel ? null : new UIPresetOpen(72).WithTip(Text("btn_sets"));

    /// <summary>What the player has changed on his way here is in the set in use before another one can be put on.</summary>
    public static void Show()
    {
        TryAutoSave();
        Instance.Refresh();
        Instance.Open();
    }

    public void ClickClose() => Hide();

    public void OnClickSave()
    {
        SaveCurrentPreset();
        Refresh();
        ToastManager.Show(Text("preset_saved", selectedPreset + 1));
    }

    public void OnClickAdd() => UIPresetAdd.Show();

    /// <summary>Puts a set on, here and on the screens behind.</summary>
    public void Use(int slot)
    {
        if (slot == selectedPreset)
            return;
        TryAutoSave();
        LoadPresets();
        ToastManager.Show(Text("preset_activated", slot + 1)); // until something else must be told
        ApplyPreset(presets[slot]);
        selectedPreset = slot;
        Refresh();
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_UPGRADE);
        IconPickUpgrade.instance.OrNull()?.ShowAll();
        UIPilotForce.RefreshScreens();
    }

    public void Refresh()
    {
        LoadPresets();
        foreach (var item in items)
            item.Host.DestroyNow();
        items.Clear();
        for (var slot = 0; slot < ownedPresets; slot++)
        {
            var item = new UIPresetItem(slot, presets[slot]);
            items.Add(item);
            itemContainer.Add(item);
        }
    }

    protected override Element Build() => new PopupFrame(Text("title_presets"), 690, 960, ClickClose)
    {
        new Label(Text("txt_presets_about"), 22, Ink.Ice, 600, 60, wrap: true).Pin(0.5f, 1).At(0, -94),
        new ScrollView(650, 560, layout: new Column(12, 650, 0, VerticalAlign.Top) { Padding = new(0, 8, 0, 8) }.Out(out itemContainer)).Pin(0.5f, 1)
            .At(0, -164),
        new CheckBox(Text("txt_preset_auto"), isAutoSave, SetAutoSave, 580).Pin(0.5f, 0).At(0, 148),
        new Row(14)
        {
            new MainButton(Text("btn_more_sets"), OnClickAdd, 330, 100),
            new SideButton(Text("btn_save"), OnClickSave, 240, 100) { Interactable = !isAutoSave }.Out(out btnSave),
        }.Pin(0.5f, 0).At(0, 30),
    };

    /// <summary>While changes are kept by themselves there is nothing to save.</summary>
    void SetAutoSave(bool isOn)
    {
        isAutoSave = isOn;
        btnSave.Interactable = !isOn;
    }
}
