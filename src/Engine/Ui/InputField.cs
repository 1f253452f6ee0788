/*
 * Edits one line of text between two indexes: caret, the end that moves, and anchor, the end that
 * stays; when they are equal nothing is selected. OnFrame feeds typed characters to Insert and
 * then keys to Command or Keys, while presses and drags go through IndexAt. Text set by code takes
 * SetText instead. Whatever changes the text, the indexes or the focus must end in Show, which
 * places the labels, caret and selection. One static field, Focused, decides who hears the
 * keyboard.
 */
using System.Globalization;

namespace Torvane.Engine;

public enum InputKind { Text, Digits, Password }

/// <summary>A line that the player writes, with a caret, a selection and the clipboard.</summary>
public class InputField : Element, IPress, IDrag
{
    const float Blink = 0.5f;

    /// <summary>At every change; when Enter ends it; when it ends in any way.</summary>
    public Action<string> Changed, Submitted, Ended;

    public Label Shown, Placeholder;
    public Image Caret, Selection;

    /// <summary>
    /// Both indexes count chars of text and stay between 0 and its length; either may be the
    /// greater.
    /// </summary>
    string text = "";
    int caret, anchor;
    float blinked;

    public InputField() => TakesPresses = true;

    public InputField(float width, float height, string text = "", string placeholder = "", float size = 28, float margin = 20) : base("Input", width, height)
    {
        TakesPresses = true;
        var inside = new SceneObject("Inside", transform: new RectTransform()) { new ClipBox() };
        Host.Add(inside);
        ((RectTransform)inside.Transform).Fill(margin, 0, margin, 0);
        // A null path gives the plain white picture. The children are added in drawing order:
        // selection behind the text, caret in front of it.
        Selection = new(default(string), 2, size * 1.3f, new(0.1f, 0.7f, 1, 0.4f));
        Placeholder = new(placeholder, size, new(1, 1, 1, 0.4f));
        Shown = new("", size) { Rich = false };
        Caret = new(default(string), 2, size * 1.2f);
        inside.Add(Selection.Pin(0, 0.5f).Hidden());
        inside.Add(Placeholder.Pin(0, 0.5f));
        inside.Add(Shown.Pin(0, 0.5f));
        inside.Add(Caret.Pin(0, 0.5f).Hidden());
        Text = text;
    }

    /// <summary>The field that hears the keyboard, or null.</summary>
    public static InputField Focused { get; private set; }

    /// <summary>
    /// Digits filters what is typed or pasted, but not what code sets through Text.
    /// </summary>
    public InputKind Kind { get; set; }

    /// <summary>The most characters it takes; 0 is no limit.</summary>
    public int Limit { get; set; }

    public bool Interactable { get; set; } = true;

    /// <summary>Escape only ends the edit. Off where the field is what its dialog is about: there it closes the dialog, too.</summary>
    public bool KeepsEscape { get; set; } = true;

    public string Text
    {
        get => text;
        set
        {
            if (SetText(value) && !Copier.Busy)
                Changed?.Invoke(text);
        }
    }

    public bool IsFocused => Focused == this;

    public void SetQuietly(string value) => SetText(value);

    /// <summary>Takes the keyboard, with everything selected.</summary>
    public void Focus()
    {
        if (!Interactable || IsFocused)
            return;
        // The old field ends its edit, and its Ended runs, before this one takes over.
        Focused.OrNull()?.Leave();
        Focused = this;
        (anchor, caret) = (0, text.Length);
        Show();
    }

    /// <summary>Gives the keyboard back and ends the edit.</summary>
    public void Leave()
    {
        if (!IsFocused)
            return;
        // Cleared before Ended is called, so a handler sees the field without focus and may focus
        // it again.
        Focused = null;
        Show();
        Ended?.Invoke(text);
    }

    void IPress.OnPointerDown(Touch touch)
    {
        if (!Interactable)
            return;
        var first = !IsFocused;
        Focus();
        // The press that brings the focus leaves everything selected; a later one puts the caret
        // under the finger.
        if (!first || text.Length == 0)
            Select(anchor = IndexAt(touch));
    }

    void IPress.OnPointerUp(Touch touch) { }

    /// <summary>
    /// A drag that is more upright than level, or exactly diagonal, is not followed: (10, 4)
    /// selects text, (4, 10) does not.
    /// </summary>
    bool IDrag.Follows(Vector2 direction) => IsFocused && Math.Abs(direction.X) > Math.Abs(direction.Y);

    void IDrag.OnDragBegin(Touch touch) => Select(anchor = IndexAt(touch));

    void IDrag.OnDrag(Touch touch) => Select(IndexAt(touch));

    protected internal override void OnFrame()
    {
        if (!IsFocused)
            return;
        blinked = (blinked + Time.UnscaledDelta) % (Blink * 2);
        // Shown for the first half second of each second, and only while nothing is selected.
        Caret.Host.SetActive(blinked < Blink && caret == anchor);
        // Typed characters come before the keys, so an Enter in the same frame submits them too.
        if (Input.Typed.Length > 0)
            Insert(Input.Typed);
        if (Input.Control)
            Command();
        else
            Keys();
    }

    protected internal override void OnDisabled() => Leave();

    void Command()
    {
        if (Input.Down(Key.A))
        {
            anchor = 0;
            Select(text.Length);
        }
        if (Input.Down(Key.C) || Input.Down(Key.X))
        {
            // A password never reaches the clipboard, though cutting still deletes the selected
            // part. With nothing selected the clipboard keeps what it had.
            if (caret != anchor && Kind != InputKind.Password)
                Clipboard.Text = text[Math.Min(caret, anchor)..Math.Max(caret, anchor)];
            if (Input.Down(Key.X))
                Insert("");
        }
        if (Input.Down(Key.V))
            Insert(Clipboard.Text);
        Show();
    }

    void Keys()
    {
        // Without Shift an arrow first collapses the selection to its edge on that side. With
        // anchor 1 and caret 4, Left goes to 1 and Right to 4, while Shift and Left moves only the
        // caret, to 3.
        if (Input.Repeated(Key.Left))
            Move(caret != anchor && !Input.Shift ? Math.Min(caret, anchor) : Step(-1));
        if (Input.Repeated(Key.Right))
            Move(caret != anchor && !Input.Shift ? Math.Max(caret, anchor) : Step(1));
        if (Input.Down(Key.Home))
            Move(0);
        if (Input.Down(Key.End))
            Move(text.Length);
        if (Input.Repeated(Key.Backspace) || Input.Repeated(Key.Delete))
        {
            // With nothing selected, the neighbouring character is selected first, so that Insert
            // has something to remove. At either end of the text Step returns the caret itself and
            // nothing happens.
            if (caret == anchor)
                anchor = Step(Input.Held(Key.Delete) ? 1 : -1);
            if (caret != anchor)
                Insert("");
        }
        if (Input.Down(Key.Enter))
        {
            Input.Use(Key.Enter);
            // Ended therefore runs before Submitted.
            Leave();
            Submitted?.Invoke(text); // who refuses the text may take the keyboard again
        }
        else if (Input.Down(Key.Escape))
        {
            if (KeepsEscape)
                Input.Use(Key.Escape);
            Leave();
        }

        void Move(int to)
        {
            if (!Input.Shift)
                anchor = to;
            Select(to);
        }
    }

    /// <summary>One character on; those of two parts, and letters with marks, are one.</summary>
    int Step(int by)
    {
        if (by > 0)
            return caret + StringInfo.GetNextTextElementLength(text, caret);
        // Character lengths can only be measured forwards, so a step back walks from the start to
        // the last character that begins before the caret. For a letter with a separate mark (two
        // chars) and then x, caret 3 gives 2, and caret 2 gives 0.
        var at = 0;
        while (at < caret && StringInfo.GetNextTextElementLength(text, at) is var length && at + length < caret)
            at += length;
        return at;
    }

    /// <summary>
    /// Moves only the caret; a caller that wants no selection sets anchor to the same index first.
    /// Restarting the blink keeps the caret visible right after a move.
    /// </summary>
    void Select(int to)
    {
        caret = to;
        blinked = 0;
        Show();
    }

    /// <summary>Writes in place of what is selected.</summary>
    void Insert(string typed)
    {
        // Dropping control characters also removes line breaks from pasted text, so it stays one
        // line.
        typed = new string([.. typed.Where(c => !char.IsControl(c) && (Kind != InputKind.Digits || char.IsAsciiDigit(c)))]);
        var (from, to) = (Math.Min(caret, anchor), Math.Max(caret, anchor));
        // The selected part makes room as well: with a limit of 10, a text of 8 and 3 selected, 5
        // characters fit.
        if (Limit > 0)
            typed = Cut(typed, Math.Max(0, Limit - text.Length + to - from));
        var next = text[..from] + typed + text[to..];
        caret = anchor = from + typed.Length;
        // The text may be the same although the indexes moved, so it is shown again but not
        // reported.
        if (next == text)
        {
            Show();
            return;
        }
        text = next;
        Show();
        Changed?.Invoke(text);
    }

    /// <summary>
    /// Returns whether the stored text changed, after null became empty and the limit was applied.
    /// An equal text leaves caret and selection alone; a new one puts the caret at its end.
    /// </summary>
    bool SetText(string value)
    {
        value ??= "";
        if (Limit > 0)
            value = Cut(value, Limit);
        if (value == text)
            return false;
        text = value;
        caret = anchor = text.Length;
        Show();
        return true;
    }

    /// <summary>As much as there is room for, without half a character.</summary>
    static string Cut(string whole, int room) =>
        whole.Length <= room ? whole : whole[..(room > 0 && char.IsHighSurrogate(whole[room - 1]) ? room - 1 : room)];

    void Show()
    {
        if (Shown is null)
            return;
        // One dot for each char, so that an index into the text is also valid in the dots.
        Shown.Text = Kind == InputKind.Password ? new('•', text.Length) : text;
        Placeholder.Host.SetActive(text.Length == 0);
        var layout = Shown.Arranged();
        var x = layout.CaretX(caret);
        // The text slides so that the caret stays in sight.
        var room = ((RectTransform)Shown.Transform.Parent).Width - 4;
        // Keeps the present slide as far as the caret allows. With room 300 and slide 0, a caret
        // at 350 gives -50; moved back to 100 it leaves -50, and at 20 it gives -20. Without focus
        // the start of the text shows.
        var slide = IsFocused ? Math.Clamp(Shown.Rect.AnchoredPosition.X, Math.Min(0, -x), Math.Min(0, room - x)) : 0;
        Shown.Rect.AnchoredPosition = new(slide, 0);
        Caret.Rect.AnchoredPosition = new(slide + x, 0);
        Caret.Host.SetActive(IsFocused && caret == anchor);
        Selection.Host.SetActive(IsFocused && caret != anchor);
        if (!IsFocused || caret == anchor)
            return;
        var other = layout.CaretX(anchor);
        Selection.Rect.AnchoredPosition = new(slide + Math.Min(x, other), 0);
        Selection.Rect.Width = Math.Abs(x - other);
    }

    int IndexAt(Touch touch)
    {
        var x = touch.On(Shown.Transform).X - Shown.Rect.Min.X;
        var (best, distance) = (0, float.MaxValue);
        var layout = Shown.Arranged();
        // Tries only places between whole characters, the end included; the 1 added there leaves
        // the loop. With places at 0, 12 and 24, an x of 17 picks the second. On a tie the earlier
        // one wins.
        for (var i = 0; i <= text.Length; i += i < text.Length ? StringInfo.GetNextTextElementLength(text, i) : 1)
            if (Math.Abs(layout.CaretX(i) - x) < distance)
                (best, distance) = (i, Math.Abs(layout.CaretX(i) - x));
        return best;
    }
}
