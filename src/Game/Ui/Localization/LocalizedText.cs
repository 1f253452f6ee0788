namespace Torvane.Localization;

/// <summary>Fills its object's label from a key, where no code does.</summary>
public sealed class LocalizedText : Component
{
    /// <summary>Takes the text from the remote English texts.</summary>
    public bool isRemote;

    public string key, replaceValue, replaceValue2;
    public bool reloadOnEnable;

    /// <summary>Shown for a key without a text, if <see cref="useDefault"/> is off. Else the label stays as it was made.</summary>
    public string placeholder;

    public bool useDefault = true;

    public Label text;

    public void ChangeText(string key, string replaceValue, string replaceValue2)
    {
        text ??= Get<Label>();
        var found = isRemote ? LocalizationConfig.Get(key, null) : LocalizationManager.GetLocalizedValue(key, replaceValue, replaceValue2);
        if (found is "" or LocalizationManager.missingTextString)
            found = useDefault ? "" : placeholder;
        if (text != null && !string.IsNullOrEmpty(found))
            text.Text = found;
    }

    protected override void OnEnabled()
    {
        if (reloadOnEnable)
            ChangeText(key, replaceValue, replaceValue2);
    }

    protected override void OnBegin() => ChangeText(key, replaceValue, replaceValue2);
}
