using System.Collections.Concurrent;

namespace Quorin.Engine;

/// <summary>Work beside the game, whose answer arrives with the messages at the start of a frame.</summary>
public static class Background
{
    static readonly ConcurrentQueue<Action> answers = new();

    static Background() => GameLoop.At(FrameStage.Messages, Deliver);

    /// <summary>Call it from the game's thread. Work that fails is logged and answers with <paramref name="otherwise"/>.</summary>
    public static void Run<T>(Func<Task<T>> work, Action<T> answer, T otherwise) => Task.Run(async () =>
    {
        var result = otherwise;
        try
        {
            result = await work().ConfigureAwait(false);
        }
        catch (Exception exception)
        {
            answers.Enqueue(() => Log.Exception(exception));
        }
        answers.Enqueue(() => answer(result));
    });

    static void Deliver()
    {
        // What an answer asks for in turn is answered in a later frame.
        for (var due = answers.Count; due > 0 && answers.TryDequeue(out var answer); due--)
        {
            try
            {
                answer();
            }
            catch (Exception exception)
            {
                Log.Exception(exception);
            }
        }
    }
}
