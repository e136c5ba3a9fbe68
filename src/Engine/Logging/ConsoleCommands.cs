using System.ComponentModel;
using System.Reflection;
using System.Text.RegularExpressions;

namespace Quorin.Engine;

/// <summary>Calls methods marked <see cref="ConsoleCommandAttribute"/> by a typed line: <c>give Plank 5</c>.</summary>
public static partial class ConsoleCommands
{
    const BindingFlags Static = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    static readonly SortedDictionary<string, MethodInfo> commands = new(StringComparer.OrdinalIgnoreCase);

    static ConsoleCommands() => AddFrom(typeof(ConsoleCommands).Assembly);

    public static void AddFrom(Assembly assembly)
    {
        foreach (var method in assembly.GetTypes().SelectMany(type => type.GetMethods(Static)))
            if (method.GetCustomAttribute<ConsoleCommandAttribute>() is { } mark) commands[mark.Name] = method;
    }

    /// <summary>Answers what the command returns, or what is wrong with the line.</summary>
    public static string Run(string line)
    {
        var words = Words().Matches(line).Select(word => word.Value.Trim('"')).ToList();
        if (words.Count == 0) return "";
        if (!commands.TryGetValue(words[0], out var command)) return $"There is no command \"{words[0]}\"; try \"help\"";

        var parameters = command.GetParameters();
        var given = words.Count - 1;
        if (given > parameters.Length || given < parameters.Count(parameter => !parameter.IsOptional)) return Usage(words[0], command);
        try
        {
            var arguments = parameters.Select((parameter, i) =>
                i < given ? Convert(words[i + 1], parameter.ParameterType) : parameter.DefaultValue).ToArray();
            return command.Invoke(null, arguments)?.ToString() ?? "";
        }
        catch (FormatException)
        {
            return Usage(words[0], command);
        }
        catch (TargetInvocationException exception)
        {
            Log.Exception(exception.InnerException!, words[0]);
            return exception.InnerException!.Message;
        }
    }

    [ConsoleCommand("help", "lists all commands")]
    static string Help() => string.Join('\n', commands.Select(entry => Usage(entry.Key, entry.Value)));

    static string Usage(string name, MethodInfo command)
    {
        var parameters = command.GetParameters().Select(parameter => parameter.IsOptional ? $" [{parameter.Name}]" : $" {parameter.Name}");
        return $"{name}{string.Concat(parameters)}: {command.GetCustomAttribute<ConsoleCommandAttribute>()!.Help}";
    }

    static object? Convert(string word, Type type)
    {
        try
        {
            return TypeDescriptor.GetConverter(type).ConvertFromInvariantString(word);
        }
        catch (Exception exception) when (exception is ArgumentException or NotSupportedException)
        {
            throw new FormatException($"\"{word}\" is no {type.Name}", exception);
        }
    }

    [GeneratedRegex("\"[^\"]*\"|\\S+")]
    private static partial Regex Words();
}
