using System.Text.Json.Nodes;

namespace Torvane.Desktop;

/// <summary>
/// Tells somebody who cannot see the window what is in it. Each line on the standard input is a question, each answer a line of JSON:
/// "look" names the texts and the controls that can be pressed, with their places on the screen, and that of the ship, "shot FILE" saves a picture, and
/// "speed N" runs N frames of logic for each one drawn. All else he does with the mouse.
/// </summary>
sealed class Onlooker
{
    readonly Queue<string[]> questions = [];

    public Onlooker() => new Thread(Listen) { IsBackground = true }.Start();

    string[] question;

    /// <summary>Before a picture is drawn: the file that it is to be saved in, or null.</summary>
    public string Hear()
    {
        lock (questions)
            questions.TryDequeue(out question);
        return question is ["shot", var file] ? file : null;
    }

    /// <summary>After the picture: answers what was asked before it.</summary>
    public void Answer(CommandLine options)
    {
        if (question == null)
            return;
        JsonObject answer = null;
        if (question is ["look"])
            answer = Look();
        else if (question is ["speed", var times] && int.TryParse(times, out var speed) && speed > 0)
            options.Speed = speed;
        else if (question is not ["shot", _])
            answer = new() { ["error"] = "look, shot FILE or speed N" };
        Console.WriteLine((answer ?? new() { ["done"] = question[0] }).ToJsonString());
    }

    static JsonObject Look()
    {
        var texts = new JsonArray();
        foreach (var label in Scenes.FindAll<Label>())
            if (label.IsSeen && label.Text != "" && label.Tint.A > 0.5f)
                texts.Add(label.Text);
        var controls = new JsonArray();
        foreach (var element in Scenes.FindAll<Element>())
            if (element is InputField or IClick and not Button { Usable: false } && Pointer.PlaceOf(element) is { } view)
            {
                var place = Window.OnScreen(view);
                controls.Add(new JsonObject
                {
                    ["text"] = string.Join(" ", element.Host.AllInChildren<Label>().Select(label => label.Text).Where(text => text != "")),
                    ["pictures"] = string.Join(" ", element.Host.AllInChildren<Image>().Select(image => image.Picture?.Path).Where(path => path != null)),
                    ["x"] = (int)place.X,
                    ["y"] = (int)place.Y,
                });
            }
        var seen = new JsonObject
        {
            ["display"] = VirtualScreen.Display,
            ["scene"] = Scenes.Current,
            ["level"] = LaunchOptions.Current.Level,
            ["state"] = LaunchOptions.Current.State,
            ["seconds"] = Math.Round(Time.Real, 2),
            ["errors"] = Log.Errors,
            ["texts"] = texts,
            ["controls"] = controls,
        };
        if (PlayerController.Instance is { } ship && ship != null && Camera.Main is { } camera)
        {
            var place = Window.OnScreen(camera.WorldToScreen(ship.Transform.Position) / 100 - Renderer.Screen / 200);
            seen["ship"] = new JsonObject { ["x"] = (int)place.X, ["y"] = (int)place.Y };
        }
        return seen;
    }

    void Listen()
    {
        while (Console.ReadLine() is { } line)
            lock (questions)
                questions.Enqueue(line.Split(' ', 2));
    }
}
