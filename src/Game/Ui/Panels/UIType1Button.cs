namespace Torvane;

/// <summary>A button with nothing but its states.</summary>
public class UIType1Button : UIButton;

/// <summary>The button of something that is done step by step and then claimed: its text follows its state, and in the last one it is gone.</summary>
public class UIType2Button : UIType1Button
{
    public bool isLocalize;
    public string strLocalizeClaim = "btn_claim";

    /// <summary>By state, where it does not show <see cref="strLocalizeClaim"/>.</summary>
    public string[] buttonNames = [];

    /// <summary>Stands where the button was.</summary>
    public SceneObject doneObj;

    public override void SetState(STATE state)
    {
        base.SetState(state);
        SetData(isLocalize ? Text(strLocalizeClaim) : buttonNames[(int)state]);
        Host.SetActive(state != STATE.CLOSING);
        doneObj?.SetActive(state == STATE.CLOSING);
    }
}

/// <summary>A button with pictures on it that turn dark with it.</summary>
public class UIType3Button : UIType1Button
{
    public Color DisableColor = UIButtonComponent.StateColors[0], EnableColor = Color.White;
    public List<Image> DecorationImages = [];

    public override void SetState(STATE state)
    {
        base.SetState(state);
        foreach (var image in DecorationImages)
            image.Tint = state == STATE.DISABLE ? DisableColor : EnableColor;
        SetInteractable(state != STATE.DISABLE);
    }

    public virtual void SetData(Picture picture) => DecorationImages[0].Picture = picture;
}

/// <summary>A slot that can be locked, described, and pressed twice. As a mere label it cannot be pressed at all.</summary>
public class UIType4Button : UIType3Button
{
    const float SecondClick = 0.5f;

    public Action<int> OnDoubleClick;
    public Label[] descriptionTexts = [];
    public Image lockingImage;
    public bool isLabel;

    bool isDoubleClick;

    public override void SetState(STATE state)
    {
        base.SetState(state);
        SetInteractable(!isLabel);
    }

    public void SetData(string text, int index)
    {
        if (descriptionTexts.ElementAtOrDefault(index) is { } label)
            label.Text = text;
    }

    public void SetData(bool isLocking) => lockingImage.Host.SetActive(isLocking);

    public void SetData(Picture picture, int index)
    {
        if (DecorationImages.ElementAtOrDefault(index) is { } image)
            image.Picture = picture;
    }

    public Picture GetDecorationImage(int index) => DecorationImages.ElementAtOrDefault(index)?.Picture;

    protected override void Click()
    {
        base.Click();
        Cancel(ForgetClick);
        isDoubleClick = !isDoubleClick;
        if (isDoubleClick)
            After(SecondClick, ForgetClick);
        else
            OnDoubleClick?.Invoke(indexID);
    }

    void ForgetClick() => isDoubleClick = false;
}
