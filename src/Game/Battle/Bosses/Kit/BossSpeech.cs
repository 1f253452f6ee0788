namespace Torvane;

/// <summary>What a boss says, beside its face. It stays where it was said, and goes by itself.</summary>
static class BossSpeech
{
    const float Begins = 0.6f, Banner = 2.4f, Lasts = 2.6f, FaceHeight = 66, FaceWidth = 74;

    /// <summary>Lets it say this when a phase begins.</summary>
    /// <param name="face">A picture of the bosses.</param>
    public static void Say(WKBossController boss, int phase, string text, string face)
    {
        var speech = Of(text, face);
        boss.wkBossMove.startPoint.Parent.Host.Add(speech.Host); // what is written does not fly along
        boss.anim.Clips.Find(clip => clip.Name == $"P{phase}_In").At(Begins, (WKAnimEvent hub) =>
        {
            if (phase > 0)
                speech.Show();
            else
                hub.After(Banner, speech.Show); // its name stands there first
        });
    }

    public static WKBossDialog Of(string text, string face)
    {
        var dialog = new WKAnimEventDialog { separateFromBoss = true, duration = Math.Max(Lasts, TimeToRead(text)) };
        var avatar = new Image("bosses/" + face, 0, FaceHeight);
        if (avatar.Rect.Size.X > FaceWidth)
            avatar.Rect.Size *= FaceWidth / avatar.Rect.Size.X;
        var canvas = new Canvas("Speech", order: 11);
        var box = new Panel(600, 90)
        {
            new CanvasGroup(), dialog,
            (dialog.anim = new()
            {
                new Clip("UI_Show", 0.3f).Fade("", (0, 0), (0.3f, 1)).Scale("", (0, 0.8f), (0.3f, 1)),
                new Clip("UI_Hide", 0.4f).Fade("", (0, 1), (0.4f, 0)).At(0.4f, static (WKAnimEventDialog spoken) => spoken.OnFinish()),
            }),
            avatar.At(-262, 0),
            new Label(text, 30, Color.Hex("#FFE8C0"), 500, 80, wrap: true) { Outline = 3 }.At(30, 0).Out(out dialog.txtDialog),
        }.At(0, 130);
        canvas.Add(box);
        canvas.Host.SetActive(false);
        (dialog.container, dialog.avatar) = (canvas.Host, avatar.Host);
        var said = new WKBossDialog { txtContent = dialog.txtDialog, objUI = canvas.Host, strContent = text };
        _ = new SceneObject("Speech") { said, canvas.Host };
        return said;
    }
}
