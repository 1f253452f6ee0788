namespace Torvane;

/// <summary>Takes back a sign that an input field is not to have, as soon as it is typed. What is pasted with it in its middle stays.</summary>
public abstract class InputGuard : Component
{
    InputField field;

    protected abstract bool Permits(char typed);

    protected override void OnWake()
    {
        field = Get<InputField>();
        field.Changed += Guard;
        field.Ended += Guard;
    }

    void Guard(string text)
    {
        if (text.Length > 0 && !Permits(text[^1]))
            field.Text = text[..^1];
    }
}

/// <summary>Bans some signs.</summary>
public class WKInputRestrictor : InputGuard
{
    public string bannedCharacters = @"\/";

    protected override bool Permits(char typed) => !bannedCharacters.Contains(typed);
}

/// <summary>Lets only some kinds of signs through.</summary>
public class InputFieldCorrector : InputGuard
{
    public bool m_PermitDigits, m_PermitLetters, m_PermitSpaces, m_PermitPeriod, m_PermitPunctuation;

    protected override bool Permits(char typed) =>
        m_PermitDigits && char.IsDigit(typed) || m_PermitLetters && char.IsLetter(typed) || m_PermitSpaces && char.IsWhiteSpace(typed)
        || m_PermitPeriod && typed == '.' || m_PermitPunctuation && char.IsPunctuation(typed);
}
